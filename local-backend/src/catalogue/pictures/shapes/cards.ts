/*
 * Draws a gift card by splitting the product's title into a large value and a smaller name,
 * printed with logo and motif on one clipped face.
 */
import { logo } from '../brands';
import { WHITE } from '../colours';
import { colourOf } from '../label';
import { text } from '../lettering';
import { motif } from '../motifs';
import { box, circle, light, outlineOf } from '../svg';
import { BASELINE, plain, type Shape, surface } from './shape';

const FACE = box(82, BASELINE - 324, 236, 324);

/** A gift card. The last word of the title is its value. */
const card: Shape = {
  width: FACE.width,
  // "Gift Card R100" gives the value "R100" and the name "Gift Card"; a title of one word leaves
  // the name empty. The dark circle reaches up to y = 470 - 250 = 220, so both texts lie on it,
  // and the face cuts off the rest.
  draw: (product) => {
    const { main, dark, pale } = colourOf(product);
    const words = product.title.split(' ');
    const value = words.pop() ?? '';
    const print =
      plain(main) +
      circle(200, 470, 250, dark) +
      logo(product.brand, 200, 84, 184) +
      circle(200, 178, 54, pale) +
      motif(product.look.motif, 200, 178, 76) +
      text(value, 200, 280, { size: 66, fill: WHITE, maxWidth: 190 }) +
      text(words.join(' '), 200, 332, { size: 22, fill: pale, face: 'bold', maxWidth: 196 });
    return surface(outlineOf(FACE, 20), print, light.flat);
  },
};

export const cards = { card };
