/*
 * Draws the pictures of the help pages as SVG text from shared shapes, colours and lettering. The
 * map at the end holds functions, so a picture is drawn when its entry is called and not when the
 * module loads.
 */
import { colours, WHITE } from '../catalogue/pictures/colours';
import { text } from '../catalogue/pictures/lettering';
import { posterPicture } from '../catalogue/pictures/poster';
import { box, circle, line, picture, placed, rect, repeated } from '../catalogue/pictures/svg';
import { campaigns } from '../pages/campaigns';

const { teal, orange } = colours;

/**
 * Two half circles make the ring, because one arc that ends where it starts draws nothing. A
 * radius of 37 starts at -37, goes 74 to the right and 74 back.
 */
const ring = (radius: number) =>
  `M${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/**
 * Later shapes cover earlier ones, so the bands come last. They sit at 45, 135, 225 and 315
 * degrees.
 */
const lifebuoy = (body: string, bands: string, rope: string) =>
  line(ring(37), rope, 2) +
  line(ring(25), body, 17) +
  repeated(4, (index) => placed(0, 0, 1, rect(box(-6.5, -38.5, 13, 23), bands, 3), 45 + index * 90));

const STEPS = ['Placed', 'Shopping', 'On its way', 'Delivered'];

const orderSteps = () =>
  picture(
    1200,
    340,
    rect(box(0, 0, 1200, 340), teal.pale, 48) +
      line('M165 130H1035', teal.main, 12) +
      STEPS.map((step, index) => {
        // The four steps stand at 165, 455, 745 and 1035, which are the ends of the line and two
        // points between. A fifth would fall at 1325, outside the width of 1200.
        const x = 165 + index * 290;
        return (
          circle(x, 130, 62, teal.main) +
          text(String(index + 1), x, 130, { size: 68, fill: WHITE }) +
          text(step, x, 252, { size: 46, fill: teal.dark, face: 'bold' })
        );
      }).join(''),
  );

/** The pictures of the help pages, by file name. All are SVG, whatever the ending says. */
export const pictures = new Map<string, () => string>([
  ['lifebuoy_v2.png', () => picture(80, 80, placed(40, 40, 1, lifebuoy(orange.main, teal.pale, teal.main)))],
  [
    'lifebuoyBackground.png',
    () =>
      picture(
        250,
        120,
        placed(101, 14, 0.35, lifebuoy(teal.pale, WHITE, teal.pale), 20) +
          placed(104, 78, 0.3, lifebuoy(teal.pale, WHITE, teal.pale)) +
          placed(220, 40, 0.7, lifebuoy(teal.pale, WHITE, teal.pale), 10),
      ),
  ],
  ['order-steps.svg', orderSteps],
  ['deal.svg', () => posterPicture(campaigns.pasta, 'landscape')],
]);
