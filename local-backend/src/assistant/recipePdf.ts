/*
 * Prints a dish on a single page: a coloured band with title and summary, then a section each for
 * ingredients, method, serving ideas and tip. The sections share the cursor `y`, which moves down
 * as they draw, so the order of the calls is the order on the page. No second page is ever begun,
 * so a recipe must fit on one.
 */
import { breakTextIntoLines, PageSizes, PDFDocument, rgb, StandardFonts } from 'pdf-lib';
import type { Dish } from './cookbook';

const MARGIN = 56;
const INDENT = 20;
const BAND_HEIGHT = 130;
const TEAL = rgb(0.08, 0.51, 0.51);
const INK = rgb(0.13, 0.17, 0.21);
const WHITE = rgb(1, 1, 1);

/** One A4 page. */
export async function recipePdf(dish: Dish): Promise<Buffer> {
  const document = await PDFDocument.create();
  document.setTitle(dish.title);
  const font = await document.embedFont(StandardFonts.Helvetica);
  const bold = await document.embedFont(StandardFonts.HelveticaBold);
  const page = document.addPage(PageSizes.A4);
  const { width, height } = page.getSize();

  page.drawRectangle({ x: 0, y: height - BAND_HEIGHT, width, height: BAND_HEIGHT, color: TEAL });
  page.drawText(dish.title, { x: MARGIN, y: height - 72, font: bold, size: 28, color: WHITE });
  const summary = `Serves ${dish.servings}  •  ${dish.minutes} min`;
  page.drawText(summary, { x: MARGIN, y: height - 98, font, size: 13, color: WHITE });

  // PDF heights count from the bottom edge, so moving down means subtracting. On A4 this starts
  // near 700, the first heading lands near 668 and its first item near 646.
  let y = height - BAND_HEIGHT - 12;
  const body = { font, size: 12, color: INK };
  const linesOf = (text: string) =>
    breakTextIntoLines(text, [' '], width - 2 * MARGIN - INDENT, (part) => font.widthOfTextAtSize(part, body.size));

  function section(heading: string, items: string[] = [], markerOf = (_index: number) => '•') {
    if (items.length === 0) return;
    y -= 32;
    page.drawText(heading, { x: MARGIN, y, font: bold, size: 16, color: TEAL });
    y -= 4;
    items.forEach((item, index) => {
      // Drawn 18 lower without moving `y`, so the marker shares the baseline of the item's first
      // line; wrapped lines get none.
      page.drawText(markerOf(index), { ...body, x: MARGIN, y: y - 18 });
      for (const line of linesOf(item)) {
        y -= 18;
        page.drawText(line, { ...body, x: MARGIN + INDENT, y });
      }
    });
  }

  section(
    'Ingredients',
    [...dish.fresh, ...dish.pantry].map((ingredient) => ingredient.join(' ')),
  );
  section('Method', dish.method, (index) => `${index + 1}.`);
  section('Serve with', dish.serveWith);
  section('Tip', dish.tip ? [dish.tip] : []);
  return Buffer.from(await document.save());
}
