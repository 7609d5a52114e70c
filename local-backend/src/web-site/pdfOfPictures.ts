/*
 * Converts SVG pages into a PDF by walking through their tags and writing the matching drawing
 * operators. `draw` keeps the nesting of groups, `outlineFor` turns each shape into a path,
 * `transformOf` translates movements and `paint` fills and strokes. This is no general SVG reader:
 * it relies on attributes in double quotes and on clips that stand outside `<defs>`, which is
 * removed beforehand.
 */
import * as pdf from 'pdf-lib';
import { svgPathToOperators } from 'pdf-lib/cjs/api/svgPath.js';
import { box, outlineOf } from '../catalogue/pictures/svg';

type Attributes = Partial<Record<string, string>>;

/**
 * The groups are the closing slash, the name, the attributes and the slash of a tag that closes
 * itself.
 */
const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g;

/**
 * A PDF with one page for each of the catalogue's own SVG pictures. It knows what they are made of: shapes in plain
 * colours, groups and clips. The gradients that light them are left out.
 */
export async function pdfOfPictures(title: string, pictures: string[], size: { width: number; height: number }) {
  const document = await pdf.PDFDocument.create();
  document.setTitle(title);
  for (const svg of pictures) {
    const page = document.addPage([size.width, size.height]);
    // The y axis of a PDF points up.
    page.pushOperators(pdf.translate(0, size.height), pdf.scale(1, -1));
    draw(page, svg.replace(/<defs>.*?<\/defs>/gs, ''));
  }
  return Buffer.from(await document.save());
}

function draw(page: pdf.PDFPage, svg: string) {
  // Attributes of the open groups, each already merged with those around it, so the last one holds
  // what a shape inherits.
  const groups: Attributes[] = [];
  let clipOutline = '';
  let isInClip = false;
  for (const [, closes, name = '', written = ''] of svg.matchAll(TAG)) {
    const own: Attributes = Object.fromEntries(
      [...written.matchAll(/([\w-]+)="([^"]*)"/g)].map((found) => found.slice(1)),
    );
    const attributes = { ...groups.at(-1), ...own };
    // Reads the shape's own attributes. Those of a group, its transform above all, must not be
    // applied again, as the graphics state carries it already.
    const outline = outlineFor(name, own);
    // Shapes inside a clip are remembered and not painted; with several, the last one counts.
    if (name === 'clipPath') isInClip = !closes;
    else if (isInClip) clipOutline = outline;
    else if (name === 'g' && closes) {
      groups.pop();
      page.pushOperators(pdf.popGraphicsState());
    } else if (name === 'g') {
      groups.push(attributes);
      // The transform comes before the clip, so the clip's outline is read in the group's own
      // coordinates. The state pushed here is popped at the closing tag, which ends both.
      page.pushOperators(pdf.pushGraphicsState(), ...transformOf(own));
      // A clip is written right before the group that it cuts.
      if (own['clip-path']) page.pushOperators(...svgPathToOperators(clipOutline), pdf.clip(), pdf.endPath());
    } else if (outline) {
      page.pushOperators(pdf.pushGraphicsState(), ...transformOf(own));
      paint(page, outline, attributes);
      page.pushOperators(pdf.popGraphicsState());
    }
  }
}

function outlineFor(name: string, attributes: Attributes): string {
  const number = (attribute: string) => Number(attributes[attribute] ?? 0);
  if (name === 'rect') return outlineOf(box(number('x'), number('y'), number('width'), number('height')), number('rx'));
  if (name !== 'ellipse' && name !== 'circle') return attributes.d ?? '';
  // A circle has just `r`, which then stands in for both radii.
  const [rx, ry] = [number('rx') || number('r'), number('ry') || number('r')];
  // Two half arcs from the leftmost point and back. A circle at 48, 48 with radius 48 starts at 0,
  // 48, goes 96 to the right and returns.
  return `M${number('cx') - rx} ${number('cy')}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
}

function transformOf({ transform = '' }: Attributes): pdf.PDFOperator[] {
  return [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].flatMap(([, kind, written = '']) => {
    // A single number is enough: `translate(5)` moves along x alone, while `scale(2)` doubles both
    // axes.
    const [first = 0, second, third = 0] = written.split(/[ ,]+/).map(Number);
    if (kind === 'translate') return pdf.translate(first, second ?? 0);
    if (kind === 'scale') return pdf.scale(first, second ?? first);
    if (kind !== 'rotate') return [];
    // A turn about a point: move there, rotate, move back. Without a point it turns about the
    // origin.
    return [pdf.translate(second ?? 0, third), pdf.rotateDegrees(first), pdf.translate(-(second ?? 0), -third)];
  });
}

/**
 * Changes the page's scale without undoing it, so the caller has to wrap it in a pushed and popped
 * graphics state.
 */
function paint(page: pdf.PDFPage, outline: string, attributes: Attributes) {
  const [color, borderColor] = [colourOf(attributes.fill), colourOf(attributes.stroke)];
  // Gradients and "none" yield no colour, so a shape with nothing else is skipped.
  if (!color && !borderColor) return;
  // `drawSvgPath` turns the y axis over by itself, which the page has done already.
  page.pushOperators(pdf.scale(1, -1));
  // Still text here, so "0" passes the test below and really makes the fill invisible.
  const opacity = attributes['fill-opacity'] ?? attributes.opacity;
  page.drawSvgPath(outline, {
    color,
    opacity: opacity ? Number(opacity) : undefined,
    ...(borderColor && {
      borderColor,
      borderWidth: Number(attributes['stroke-width'] ?? 1),
      borderOpacity: Number(attributes['stroke-opacity'] ?? 1),
      borderLineCap: pdf.LineCapStyle.Round,
    }),
  });
}

function colourOf(paint = '') {
  if (!paint.startsWith('#')) return undefined;
  // Doubles each digit of the short form, so "#fff" becomes "ffffff". The three bytes are then
  // scaled to the range from 0 to 1.
  const hex = paint.length === 4 ? paint.slice(1).replace(/./g, '$&$&') : paint.slice(1);
  const [red = 0, green = 0, blue = 0] = Buffer.from(hex, 'hex');
  return pdf.rgb(red / 255, green / 255, blue / 255);
}
