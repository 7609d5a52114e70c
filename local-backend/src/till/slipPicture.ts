/*
 * Prints a purchase as a till slip and returns it as a PNG. Each `Line` knows its height and draws
 * itself around a middle that it is given later, so `slipPicture` can list the lines first and
 * then stack them from the top. The outlines are joined into one string, which `pngOf` fills in a
 * single pass. The picture grows with the number of products.
 */
import { type Face, outlinesOf, widthOf } from '../catalogue/pictures/lettering';
import { repeated } from '../catalogue/pictures/svg';
import { formatRands } from '../core/rands';
import { storeDateTime } from '../core/storeTime';
import { pngOf } from './png';
import { type Purchase, savingOf, totalOf } from './slips';

// The app moves the picture to the right and cuts its end off, so the print keeps to the left.
const WIDTH = 1170;
const LEFT = 16;
const PRINT = 780;
const SIZE = 35;
/**
 * Prices include the tax, so its share is total × 0.15 / 1.15: R115.00 contains R15.00.
 */
const VAT_RATE = 0.15;

/** One line of the print: its height, and its outlines around a given middle. */
type Line = [height: number, draw: (y: number) => string];

const centred = (words: string, size = SIZE, face: Face = 'regular'): Line => [
  size * 1.5,
  (y) => outlinesOf(words, LEFT + PRINT / 2, y, { size, face, spacing: 0.02, maxWidth: PRINT }),
];

/**
 * The value ends at the right edge of the print, and the label gets the room that is left.
 */
function row(label: string, value: string, size = SIZE, face: Face = 'regular'): Line {
  const style = { size, face, spacing: 0, align: 'left' } as const;
  const room = PRINT - widthOf(value, style);
  let shown = label;
  // Shortens the label until a gap of one type size is free before the value. Each later round
  // drops the ellipsis and one more letter: "Tomatoes", "Tomato…", "Tomat…".
  while (widthOf(shown, style) > room - size) shown = `${shown.slice(0, -2).trimEnd()}…`;
  return [size * 1.6, (y) => outlinesOf(shown, LEFT, y, style) + outlinesOf(value, LEFT + room, y, style)];
}

const dash = (x: number, y: number) => `M${x} ${y}L${x + 12} ${y}L${x + 12} ${y + 2}L${x} ${y + 2}Z`;
/**
 * 780 / 20 = 39 dashes of 12 with gaps of 8; starting 4 in leaves 4 free at both ends of the
 * print.
 */
const rule: Line = [56, (y) => repeated(PRINT / 20, (index) => dash(LEFT + 4 + index * 20, y))];
const margin: Line = [72, () => ''];

export function slipPicture(purchase: Purchase, cardNumber = ''): Buffer {
  const [total, saving] = [totalOf(purchase), savingOf(purchase)];
  const dateTime = storeDateTime(purchase.time);
  // A product's row shows its full price and a saving follows as a negative row, so the rows above
  // TOTAL add up to it.
  const lines = [
    margin,
    centred('BRINDLE', 84, 'heavy'),
    centred(purchase.store.name ?? '', SIZE, 'semiBold'),
    centred('TAX INVOICE'),
    rule,
    ...purchase.lines.flatMap((line) => [
      row(line.quantity > 1 ? `${line.quantity} × ${line.name}` : line.name, formatRands(line.price)),
      ...(line.saving > 0 ? [row('    Kudo Savings', `-${formatRands(line.saving)}`, SIZE, 'bold')] : []),
    ]),
    rule,
    row('TOTAL', formatRands(total), 44, 'heavy'),
    row('VAT included', formatRands(Math.round((total * VAT_RATE) / (1 + VAT_RATE)))),
    row('Paid by card', formatRands(total)),
    rule,
    ...(saving > 0 ? [centred(`TODAY YOU SAVED ${formatRands(saving)}`, 40, 'heavy')] : []),
    centred(`Kudo Savings card ending ${cardNumber.slice(-4)}`),
    rule,
    row(`Slip ${purchase.tranId}`, `${dateTime.slice(0, 10)}  ${dateTime.slice(11, 16)}`),
    margin,
    centred('Thank you for shopping with us'),
    margin,
  ];

  let [outlines, top] = ['', 0];
  for (const [height, draw] of lines) {
    // Each line is placed by its middle: the margin of 72 is drawn at 36, and the heading of 84 ×
    // 1.5 = 126 at 72 + 63 = 135.
    outlines += draw(Math.round(top + height / 2));
    top += height;
  }
  // Line heights such as 52.5 can leave a fraction, but the height of the picture must be whole.
  return pngOf(outlines, WIDTH, Math.ceil(top));
}
