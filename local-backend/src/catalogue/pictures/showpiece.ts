/*
 * Draws two square pictures of the showpiece product: one of the pack beside a serving, and one
 * that lists facts under the brand's logo.
 */
import { SHOWPIECE } from '../assortment/particulars';
import { productNamed } from '../products';
import { logo } from './brands';
import { colours } from './colours';
import { block } from './lettering';
import { motif } from './motifs';
import { packGroup } from './pack';
import { stage } from './poster';
import { box, circle, line, picture, rect } from './svg';

const FACTS = ['High in fibre', 'Sweetened with raw honey', 'No palm oil'];

export function servingPicture(): string {
  // The pack area here is wider than the box given to the pack itself, so the glow is centred on
  // the whole scene at x = 200 while the right side stays free for the bowl.
  const scene = { width: 400, height: 400, packs: box(30, 60, 340, 290), horizon: 310 };
  return picture(
    400,
    400,
    stage({ colour: 'gold', isPale: true }, scene) +
      packGroup([productNamed(SHOWPIECE)], box(30, 60, 200, 284)) +
      motif('cereal', 272, 290, 190) +
      motif('strawberry', 168, 350, 50, -15) +
      motif('blueberries', 358, 352, 48),
  );
}

export function factsPicture(): string {
  const { main, dark, pale } = colours.orange;
  const facts = FACTS.map((fact, index) => {
    // Rows are 76 apart, at y 170, 246 and 322. Tick and text box are both centred on y, so they
    // stay level.
    const y = 170 + index * 76;
    return (
      circle(72, y, 24, main) +
      line(`M61 ${y}l8 9 14-17`, '#fff', 5) +
      block(fact, box(112, y - 32, 250, 64), { size: 28, fill: dark, align: 'left' })
    );
  });
  return picture(
    400,
    400,
    rect(box(0, 0, 400, 400), pale) + logo(productNamed(SHOWPIECE).brand, 200, 76, 230) + facts.join(''),
  );
}
