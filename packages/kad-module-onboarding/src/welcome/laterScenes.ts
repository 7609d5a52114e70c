import * as morePictures from './morePictures';
import * as pictures from './pictures';
import type { Sprite } from './Scene';

export const laterScenes: readonly (readonly Sprite[])[] = [
  [
    { picture: pictures.disc, x: 50, y: 52, width: 88 },
    { picture: morePictures.phone, x: 50, y: 50, width: 74 },
    { picture: morePictures.avocado, x: 17, y: 30, width: 18, tilt: -12 },
    { picture: morePictures.strawberry, x: 83, y: 26, width: 16, tilt: 12 },
    { picture: morePictures.cheese, x: 84, y: 60, width: 19, tilt: 8 },
    { picture: morePictures.juice, x: 16, y: 68, width: 19, tilt: -8 },
  ],
  [
    { picture: pictures.disc, x: 50, y: 52, width: 88 },
    { picture: morePictures.cloud, x: 22, y: 20, width: 24 },
    { picture: morePictures.cloud, x: 80, y: 30, width: 17 },
    { picture: morePictures.house, x: 80, y: 58, width: 26 },
    { picture: morePictures.tree, x: 14, y: 60, width: 20 },
    { picture: morePictures.scooter, x: 45, y: 64, width: 48 },
    { picture: morePictures.stopwatch, x: 52, y: 24, width: 19, tilt: 8 },
  ],
  [
    { picture: pictures.disc, x: 50, y: 52, width: 88 },
    { picture: morePictures.card, x: 50, y: 52, width: 58, tilt: -8 },
    { picture: morePictures.coin, x: 22, y: 28, width: 18, tilt: -10 },
    { picture: morePictures.coin, x: 82, y: 70, width: 16, tilt: 12 },
    { picture: morePictures.ticket, x: 78, y: 26, width: 21, tilt: 10 },
    { picture: morePictures.gift, x: 18, y: 72, width: 19, tilt: -8 },
    { picture: morePictures.sparkles, x: 50, y: 18, width: 15 },
  ],
];
