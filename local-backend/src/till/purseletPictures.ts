/*
 * Draws the two round pictures that Purselet entries point to, a white letter on a coloured disc.
 * The history sends the same constants as `imageSmallId`, so picture and entry stay matched.
 */
import { text } from '../catalogue/pictures/lettering';
import { circle, picture } from '../catalogue/pictures/svg';
import type { Artwork } from '../catalogue/pictures/tiles';

export const PURSELET_STORE_PICTURE = 'purselet-brindle';
export const PURSELET_ONLINE_PICTURE = 'purselet-rushko';

const monogram = (letter: string, colour: string) => () =>
  picture(96, 96, circle(48, 48, 48, colour) + text(letter, 48, 48, { size: 52, fill: '#fff' }));

/** Where credit was earned or used. */
export const purseletArtwork: Artwork[] = [
  [PURSELET_STORE_PICTURE, monogram('B', '#38A8AE')],
  [PURSELET_ONLINE_PICTURE, monogram('R', '#F18070')],
];
