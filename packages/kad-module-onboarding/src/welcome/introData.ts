import * as pictures from './pictures';
import type { Sprite } from './Scene';

export interface IntroPage {
  title: string;
  description: string;
  testId: string;
  color: string;
  sprites: readonly Sprite[];
}

export const introData: readonly IntroPage[] = [
  {
    title: 'Groceries & so much more!',
    description:
      'Your one stop shop for grocery top ups, weekend braai supplies, pet food, appliances, stationery and all kinds of other stuff.',
    testId: 'welcome1',
    color: '#38A8AE',
    sprites: [
      { picture: pictures.disc, x: 50, y: 52, width: 88 },
      { picture: pictures.basket, x: 50, y: 62, width: 46 },
      { picture: pictures.bread, x: 22, y: 44, width: 21, tilt: -14 },
      { picture: pictures.meat, x: 78, y: 42, width: 22, tilt: 10 },
      { picture: pictures.milk, x: 50, y: 26, width: 19, tilt: 6 },
      { picture: pictures.apple, x: 29, y: 20, width: 15, tilt: -8 },
      { picture: pictures.television, x: 74, y: 18, width: 18, tilt: 8 },
      { picture: pictures.dog, x: 15, y: 72, width: 18, tilt: -6 },
      { picture: pictures.pencil, x: 86, y: 70, width: 14, tilt: 12 },
    ],
  },
  {
    title: 'The easiest way to shop',
    description:
      'Make everyday shopping effortless with our easy to use app that allows you to shop whenever you want from wherever you are.',
    testId: 'welcome2',
    color: '#F18070',
    sprites: [
      { picture: pictures.disc, x: 50, y: 52, width: 88 },
      { picture: pictures.phone, x: 50, y: 50, width: 74 },
      { picture: pictures.avocado, x: 17, y: 30, width: 18, tilt: -12 },
      { picture: pictures.strawberry, x: 83, y: 26, width: 16, tilt: 12 },
      { picture: pictures.cheese, x: 84, y: 60, width: 19, tilt: 8 },
      { picture: pictures.juice, x: 16, y: 68, width: 19, tilt: -8 },
    ],
  },
  {
    title: 'The fastest way to get it',
    description:
      'Whether it’s your daily grocery needs or your big Hyper shop, no one will get it to you faster than us.',
    testId: 'welcome3',
    color: '#148181',
    sprites: [
      { picture: pictures.disc, x: 50, y: 52, width: 88 },
      { picture: pictures.cloud, x: 22, y: 20, width: 24 },
      { picture: pictures.cloud, x: 80, y: 30, width: 17 },
      { picture: pictures.house, x: 80, y: 58, width: 26 },
      { picture: pictures.tree, x: 14, y: 60, width: 20 },
      { picture: pictures.scooter, x: 45, y: 64, width: 48 },
      { picture: pictures.stopwatch, x: 52, y: 24, width: 19, tilt: 8 },
    ],
  },
  {
    title: 'Unlock even more savings!',
    description: 'All at the exact same in-store prices, including all the Kudo Savings deals.',
    testId: 'welcome4',
    color: '#212B36',
    sprites: [
      { picture: pictures.disc, x: 50, y: 52, width: 88 },
      { picture: pictures.card, x: 50, y: 52, width: 58, tilt: -8 },
      { picture: pictures.coin, x: 22, y: 28, width: 18, tilt: -10 },
      { picture: pictures.coin, x: 82, y: 70, width: 16, tilt: 12 },
      { picture: pictures.ticket, x: 78, y: 26, width: 21, tilt: 10 },
      { picture: pictures.gift, x: 18, y: 72, width: 19, tilt: -8 },
      { picture: pictures.sparkles, x: 50, y: 18, width: 15 },
    ],
  },
];
