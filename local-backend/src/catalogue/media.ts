/*
 * Serves two pieces about one showpiece product: an HTML page that fades between posters like a
 * film, and a PDF leaflet drawn piece by piece. Both are put together anew for each request from
 * catalogue data, and both replies carry the same cache header.
 */
import { content, type HttpReply } from '../core/reply';
import { get } from '../core/route';
import { granolaIngredients, granolaNutrition, LEAFLET_PATH, SHOWPIECE, VIDEO_PATH } from './assortment/particulars';
import { colours } from './pictures/colours';
import { outlinesOf } from './pictures/lettering';
import { type Poster, posterPicture } from './pictures/poster';
import { productNamed } from './products';

/**
 * 86400 seconds are one day.
 */
const CACHED = { 'cache-control': 'public, max-age=86400' };
/**
 * Sets both the start of each scene and the length of the whole round, which must agree.
 */
const SCENE_SECONDS = 3;

/** A page that plays by itself, without a script: no video encoder is at hand, and the player takes any address. */
function video(): string {
  const scene = (headline: string, offer: string, colour: Poster['colour'], ...others: string[]): Poster => ({
    headline,
    offer,
    colour,
    products: [SHOWPIECE, ...others].map(productNamed),
  });
  const scenes = [
    scene('Baked slowly, in small trays', 'Whole oats and almonds', 'brown'),
    scene('Sweetened with honey alone', 'From one beekeeper', 'gold', 'Vygie Valley Fynbos Honey 500 g'),
    scene(
      'Your best breakfast',
      'Just add milk',
      'teal',
      'Mooi Meadow Long Life Milk 1 L',
      'Vygie Valley Blueberries 125 g',
    ),
  ];
  // The pictures are embedded as data, so the page loads nothing else. The three scenes start at
  // -0.4, 2.6 and 5.6 seconds; the negative start puts the first one past its fade-in, so the film
  // does not open on black.
  const frames = scenes.map((each, index) => {
    const source = `data:image/svg+xml;base64,${Buffer.from(posterPicture(each, 'landscape')).toString('base64')}`;
    return `<img alt="${each.headline}" src="${source}" style="animation-delay:${index * SCENE_SECONDS - 0.4}s">`;
  });
  // Three scenes make a round of 9 seconds. Each is fully visible from 4% to 33%, about 0.4 to 3
  // seconds, and gone at 38%, about 3.4, so it fades out while the next fades in. These
  // percentages suit three scenes and must change with their number.
  return `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Granola</title>
<style>
body{margin:0;background:#000;overflow:hidden}
img{position:fixed;width:100%;height:100%;object-fit:contain;opacity:0;animation:scene ${scenes.length * SCENE_SECONDS}s linear infinite}
@keyframes scene{0%{opacity:0;scale:1}4%,33%{opacity:1}38%,100%{opacity:0;scale:1.06}}
</style>${frames.join('')}</html>`;
}

async function leaflet(): Promise<Buffer> {
  // Loaded on demand, so starting the server does not need the PDF library.
  const { PDFDocument, StandardFonts, rgb } = await import('pdf-lib');
  const ink = (hex: string) => {
    // Skips the # and reads one byte per colour, which the library wants between 0 and 1: #ffffff
    // gives 1, 1, 1.
    const [red = 0, green = 0, blue = 0] = Buffer.from(hex.slice(1), 'hex');
    return rgb(red / 255, green / 255, blue / 255);
  };
  const { main, dark, pale } = colours.orange;
  const { brand, title, size } = productNamed(SHOWPIECE);
  const [width, height, margin] = [420, 595, 32];

  const document = await PDFDocument.create();
  document.setTitle(SHOWPIECE);
  const font = await document.embedFont(StandardFonts.Helvetica);
  const page = document.addPage([width, height]);
  // PDF measures from the bottom, the layout here from the top: a band at 0 that is 130 tall is
  // drawn at y = 595 - 0 - 130 = 465. The inset applies to both sides.
  const band = (top: number, tall: number, fill: string, x = 0) =>
    page.drawRectangle({ x, y: height - top - tall, width: width - 2 * x, height: tall, color: ink(fill) });
  // Headings are drawn as outlines. The library lets the y of an SVG path run downwards, so the
  // page height as origin is enough.
  const heading = (words: string, top: number, fontSize: number, fill = dark) =>
    page.drawSvgPath(outlinesOf(words, margin, top, { size: fontSize, align: 'left' }), {
      y: height,
      color: ink(fill),
    });
  // The top is the baseline of the first line; longer text wraps before the right margin and runs
  // on downwards.
  const write = (words: string, top: number, x = margin) =>
    page.drawText(words, { x, y: height - top, font, size: 11, lineHeight: 15, maxWidth: width - x - margin });

  band(0, 130, main);
  heading(`${brand} · ${size}`, 46, 16, pale);
  heading(title, 84, 28, '#ffffff');
  heading('Ingredients', 164, 15);
  write(granolaIngredients, 192);
  heading('Typical values', 246, 15);
  [['', 'Per 100 g', 'Per 45 g'], ...granolaNutrition].forEach((cells, row) => {
    const top = 264 + row * 22;
    // Shades every other row, before its text is written, as later drawing covers earlier.
    if (row % 2) band(top, 22, pale, margin - 6);
    for (const [column, x] of [margin, 220, 310].entries()) write(cells[column] ?? '', top + 15, x);
  });
  heading('Five-minute breakfast trifle', 476, 15);
  write(
    'Spoon plain yoghurt into a glass. Add a layer of berries and a layer of granola, and do it all again. Finish with a thread of honey and eat while it still crunches.',
    504,
  );
  band(height - 14, 14, dark);
  return Buffer.from(await document.save());
}

export const mediaRoutes = [
  get(VIDEO_PATH, { access: 'open' }).answers<HttpReply>(() => content('text/html; charset=utf-8', video(), CACHED)),
  get(LEAFLET_PATH, { access: 'open' }).answers<HttpReply>(async () =>
    content('application/pdf', await leaflet(), CACHED),
  ),
];
