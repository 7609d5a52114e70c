/*
 * Draws one fixed SVG picture when the module loads and stores it on demand among the uploads of a
 * shop. The shapes are joined in list order and later ones paint over earlier ones, so moving an
 * entry can hide the face.
 */
import { circle, ellipse, line, path, picture } from '../catalogue/pictures/svg';
import type { Shop } from '../core/shop';

const SKIN = '#9A6240';
const SHADE = '#7F4D30';
const DARK = '#212B36';
const ORANGE = '#FF8E32';

/** The regular customer's picture: a woman in a head wrap, drawn so that its middle square holds the face. */
const portrait = picture(
  300,
  400,
  [
    path('M0 0h300v400H0z', '#FFDC82'),
    path('M30 400c0-70 40-104 120-104s120 34 120 104z', '#148181'),
    path('M126 250h48v52a24 22 0 0 1-48 0z', SHADE),
    ...[86, 214].map((x) => circle(x, 208, 12, SHADE) + line(`M${x} 220a11 11 0 1 0 .1 0`, '#FFFFFF', 4)),
    ellipse(150, 200, 64, 76, SKIN),
    ellipse(158, 100, 52, 30, '#D62700'),
    path('M82 192c-16-58 18-92 68-92s84 34 68 92c-10-26-36-42-68-46-32 4-58 20-68 46z', ORANGE),
    line('M88 156c24-30 70-42 104-36M150 146c20-10 40-10 60-2', '#D62700', 5),
    ...[124, 176].map((x) => ellipse(x, 200, 6, 7, DARK) + line(`M${x - 12} 184q12-8 24 0`, DARK, 4)),
    line('M141 224q9 7 18 0', SHADE, 4),
    path('M126 238h48a24 19 0 0 1-48 0z', '#FFFFFF'),
  ].join(''),
);

/**
 * Saves the picture anew in the shop it is given, so the returned `uploadId` belongs to that shop.
 */
export const savePortrait = (shop: Shop) => ({
  uploadId: shop.uploads.save(Buffer.from(portrait)),
  type: 'image/svg+xml',
});
