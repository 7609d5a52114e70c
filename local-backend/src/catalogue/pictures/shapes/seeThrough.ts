/*
 * Draws packs whose goods can be seen, and goods with no pack. The product's motif is repeated or
 * enlarged to fill the pack, a pale film with a glare goes over it, and the sticker comes last so
 * that it lies on top of the film. Lists of motif names decide whether goods appear as a heap of
 * small pieces, a few large ones or a single piece.
 */
import { logo } from '../brands';
import { WHITE } from '../colours';
import { colourOf, sticker } from '../label';
import { motif } from '../motifs';
import { type Box, box, circle, light, line, outlineOf, path, placed, rect, repeated } from '../svg';
import { plain, type Shape, surface } from './shape';

/** Rows of the goods that overlap like a heap, each turned a little differently. */
const heap = (name: string, area: Box, columns: number, rows: number, size: number) =>
  repeated(columns * rows, (index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    const x = area.x + ((column + 0.5) * area.width) / columns + (row % 2 ? 7 : -7);
    const y = area.y + ((row + 0.5) * area.height) / rows;
    // The shade sets each piece off from those behind it.
    return circle(x, y, size * 0.6, light.shadow, 0.9) + motif(name, x, y, size, ((index * 37) % 70) - 35);
  });

/**
 * The veil over the whole outline is 10% white and the glare 30%.
 */
const film = (outline: string, glare: string) => path(outline, WHITE, 0.1) + path(glare, WHITE, 0.3);

const PRODUCE_BAG =
  'M186 86h28c24 26 96 30 104 90 6 50 6 110 0 156q-4 30-36 30H118q-32 0-36-30c-6-46-6-106 0-156 8-60 80-64 104-90z';

/**
 * One more piece sits behind the heap at y = 148, to fill the narrowing top of the bag above the
 * first row at 178. The tie covers the joint between the tail and the bag.
 */
const produce: Shape = {
  width: 246,
  draw: (product) =>
    surface(
      'M190 88l-36-40 26 4 20-14 20 12 28-4-38 42z',
      plain('#e9f0f1') + line('M196 86l-14-32M204 86l14-34', '#b5c3c7', 2),
    ) +
    surface(
      PRODUCE_BAG,
      plain(colourOf(product).pale) +
        motif(product.look.motif, 200, 148, 96) +
        heap(product.look.motif, box(88, 142, 224, 216), 3, 3, 104) +
        film(PRODUCE_BAG, 'M104 180q8-36 56-56-36 30-42 62z'),
      light.flat,
    ) +
    rect(box(180, 80, 40, 12), colourOf(product).main, 4) +
    sticker(product, box(116, 226, 168, 110)),
};

/**
 * Motifs in this list are heaped as twelve small pieces; others as four large ones.
 */
const SMALL_FRUIT = ['strawberry', 'blueberries', 'cherries', 'hot-pepper', 'brown-mushroom', 'pea-pod', 'grapes'];

const punnet: Shape = {
  width: 310,
  draw: (product) => {
    const { motif: goods } = product.look;
    const outline = 'M54 128h292l-14 214q-2 20-22 20H90q-20 0-22-20z';
    const area = box(68, 142, 264, 212);
    return (
      surface(
        outline,
        plain(colourOf(product).pale) +
          (SMALL_FRUIT.includes(goods) ? heap(goods, area, 4, 3, 92) : heap(goods, area, 2, 2, 140)) +
          film(outline, 'M72 140h16l12 206H86z'),
        light.flat,
      ) +
      surface(outlineOf(box(44, 116, 312, 18), 7), plain('#edf2f3'), light.flat) +
      sticker(product, box(120, 250, 160, 102))
    );
  },
};

/**
 * These fill the tray as one piece of size 250; other goods are shown three times at 160.
 */
const SINGLE_PIECES = ['boerewors', 'mince', 'roast-chicken'];

/**
 * The glare is cut to the tray's rounded outline but gets no gradient, which would shade the goods
 * a second time.
 */
const tray: Shape = {
  width: 300,
  draw: (product) => {
    const { motif: goods } = product.look;
    const outline = outlineOf(box(50, 52, 300, 310), 26);
    return (
      path(outline, '#26252a') +
      rect(box(62, 64, 276, 286), '#3d3b42', 18) +
      rect(box(70, 72, 260, 270), '#1b1a1e', 14) +
      (SINGLE_PIECES.includes(goods)
        ? motif(goods, 198, 180, 250)
        : motif(goods, 148, 148, 160, -12) + motif(goods, 252, 156, 160, 14) + motif(goods, 160, 250, 160, 4)) +
      surface(outline, path('M50 200L210 52h46L50 244zM50 262L276 52h12L50 274z', WHITE, 0.09), 'none') +
      sticker(product, box(166, 246, 170, 104))
    );
  },
};

/** No pack at all. */
const loose: Shape = { width: 260, draw: ({ look }) => motif(look.motif, 200, 212, 316) };

/** Loose produce, with the grower's sticker. */
const stickered: Shape = {
  width: 260,
  draw: (product) => loose.draw(product) + placed(284, 326, 1, logo(product.brand, 0, 0, 140), -8),
};

export const seeThrough = { produce, punnet, tray, loose, stickered };
