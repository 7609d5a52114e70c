// Glyphs and lettering as path data.
import fs from 'node:fs';
import { createRequire } from 'node:module';
import * as hb from 'harfbuzzjs';
import { optimize } from 'svgo';
import svgpath from 'svgpath';

const require = createRequire(import.meta.url);
delete globalThis.fetch; // else pathkit looks for its .wasm on the network
const PK = await require('pathkit-wasm')({ locateFile: (file) => require.resolve(`pathkit-wasm/bin/${file}`) });

export const disc = (r, x = 12, y = 12) => `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

function rectangle(x, y, w, h, r) {
  const corner = (dx, dy) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}z`;
}

/** A Lucide glyph as one path of centre lines. */
export function lines(name) {
  const svg = fs.readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8');
  return [...svg.matchAll(/<(path|circle|line|rect)\s([^>]*?)\/>/gs)]
    .map(([, tag, text]) => {
      const given = Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map((match) => [match[1], match[2]]));
      const n = (key) => Number(given[key] ?? 0);
      if (tag === 'circle') return disc(n('r'), n('cx'), n('cy'));
      if (tag === 'line') return `M${given.x1} ${given.y1}L${given.x2} ${given.y2}`;
      if (tag === 'rect') {
        const radius = Math.min(n('rx') || n('ry'), n('width') / 2, n('height') / 2);
        return rectangle(n('x'), n('y'), n('width'), n('height'), radius);
      }
      return svgpath(given.d).abs().toString();
    })
    .join('');
}

// Round ends come out of the geometry library as conics: written as arcs they stay short and exact.
function toText(path) {
  let x = 0;
  let y = 0;
  const letter = { [PK.MOVE_VERB]: 'M', [PK.LINE_VERB]: 'L', [PK.QUAD_VERB]: 'Q', [PK.CUBIC_VERB]: 'C' };
  return path
    .toCmds()
    .map(([verb, ...points]) => {
      if (verb === PK.CLOSE_VERB) return 'Z';
      const [fromX, fromY] = [x, y];
      [x, y] = verb === PK.CONIC_VERB ? points.slice(2, 4) : points.slice(-2);
      if (verb !== PK.CONIC_VERB) return letter[verb] + points.join(' ');
      const radius = Math.hypot(x - fromX, y - fromY) / 2 / Math.sin(Math.acos(points[4]));
      const turnsRight = (points[0] - fromX) * (y - fromY) > (points[1] - fromY) * (x - fromX);
      return `A${radius} ${radius} 0 0 ${turnsRight ? 1 : 0} ${x} ${y}`;
    })
    .join('');
}

// Curves are stroked four times as large, because the geometry library rounds them off at small sizes.
const FINE = 4;

/** Centre lines as a filled outline (even-odd). */
export function stroked(d, width = 2) {
  const path = PK.FromSVGString(d);
  path.transform(FINE, 0, 0, 0, FINE, 0, 0, 0, 1);
  path.stroke({ width: width * FINE, join: PK.StrokeJoin.ROUND, cap: PK.StrokeCap.ROUND });
  path.simplify();
  path.transform(1 / FINE, 0, 0, 0, 1 / FINE, 0, 0, 0, 1);
  return toText(path);
}

export const outline = (name, width) => stroked(lines(name), width);

function combined(a, b, operation) {
  const [path, other] = [a, b].map((d) => PK.FromSVGString(d));
  path.setFillType(PK.FillType.EVENODD);
  other.setFillType(PK.FillType.EVENODD);
  path.op(other, operation);
  return toText(path);
}

/** The first shape without what the second one covers. */
export const without = (shape, cover) => combined(shape, cover, PK.PathOp.DIFFERENCE);
export const together = (a, b) => combined(a, b, PK.PathOp.UNION);

/** Lettering from a font file as one even-odd path, 1000 to the em; kerning and Arabic joining included. */
export function word(fontFile, text, tracking = 0) {
  const file = fs.readFileSync(require.resolve(`@expo-google-fonts/${fontFile}.ttf`));
  const face = new hb.Face(new hb.Blob(new Uint8Array(file).buffer));
  const font = new hb.Font(face);
  const buffer = new hb.Buffer();
  buffer.addText(text);
  buffer.guessSegmentProperties();
  hb.shape(font, buffer);
  const places = buffer.getGlyphPositions();
  let pen = 0;
  const letters = buffer.getGlyphInfos().map((glyph, i) => {
    const { xOffset, yOffset, xAdvance } = places[i];
    const letter = svgpath(font.glyphToPath(glyph.codepoint))
      .translate(pen + xOffset, yOffset)
      .scale(1, -1)
      .toString();
    pen += xAdvance + tracking;
    return letter;
  });
  const path = PK.FromSVGString(letters.join(''));
  path.simplify();
  const toEm = 1000 / face.upem;
  path.transform(toEm, 0, 0, 0, toEm, 0, 0, 0, 1);
  return toText(path);
}

/** A path scaled, then moved. */
export const placed = (d, x, y, scale = 1) => svgpath(d).scale(scale).translate(x, y).toString();

function bounds(d) {
  const { fLeft, fTop, fRight, fBottom } = PK.FromSVGString(d).computeTightBounds();
  return { x: fLeft, y: fTop, width: fRight - fLeft, height: fBottom - fTop };
}

/** A path fitted into a box: one scale for both axes, centred. */
export function fitted(d, x, y, width, height) {
  const box = bounds(d);
  const scale = Math.min(width / box.width, height / box.height);
  return svgpath(d)
    .translate(-box.x, -box.y)
    .scale(scale)
    .translate(x + (width - scale * box.width) / 2, y + (height - scale * box.height) / 2)
    .toString();
}

export const mirrored = (d) => svgpath(d).scale(-1, 1).translate(24, 0).toString();

/** Path data as short as it gets at two decimals. */
export function tidy(d) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><path d="${d}"/></svg>`;
  const plugins = [{ name: 'convertPathData', params: { floatPrecision: 2 } }];
  return optimize(svg, { plugins }).data.match(/ d="([^"]*)"/)[1];
}
