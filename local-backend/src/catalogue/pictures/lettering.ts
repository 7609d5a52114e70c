import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Font } from 'opentype.js';
import { packageFile } from '../../core/files';
import { type Box, path, rounded } from './svg';

const FACES = {
  regular: '400Regular',
  semiBold: '600SemiBold',
  bold: '700Bold',
  heavy: '800ExtraBold',
  italic: '800ExtraBold_Italic',
  lightItalic: '600SemiBold_Italic',
};

export type Face = keyof typeof FACES;

const CAP_HEIGHT = 0.714;
const LINE_HEIGHT = 1.08;

const fonts = new Map<Face, Font>();

/** Read for the first picture, so that the back end starts quickly. */
function fontOf(face: Face): Font {
  let font = fonts.get(face);
  if (!font) {
    const file = packageFile(`@expo-google-fonts/open-sans/${FACES[face]}/OpenSans_${FACES[face]}.ttf`);
    const opentype: typeof import('opentype.js') = createRequire(file)('opentype.js');
    font = opentype.parse(new Uint8Array(readFileSync(file)).buffer);
    fonts.set(face, font);
  }
  return font;
}

export interface Style {
  size: number;
  fill: string;
  face?: Face;
  /** Between letters, as a share of the size. */
  spacing?: number;
  align?: 'left' | 'centre';
  /** Wider text is set smaller. */
  maxWidth?: number;
  /** In a font of whoever shows the picture: far fewer bytes than outlines, for a small picture. */
  isLive?: boolean;
}

/** Without the space after the last letter. */
export const widthOf = (words: string, { size, face = 'heavy', spacing = -0.02 }: Omit<Style, 'fill'>) =>
  fontOf(face).getAdvanceWidth(words, size, { letterSpacing: spacing }) - spacing * size;

/** One line as outlines, since a picture cannot load a font. `y` is the middle of the capitals. */
export function outlinesOf(words: string, x: number, y: number, style: Omit<Style, 'fill'>): string {
  const { face = 'heavy', spacing = -0.02, align = 'centre', maxWidth = Number.POSITIVE_INFINITY } = style;
  const size = style.size * Math.min(1, maxWidth / widthOf(words, style));
  const left = align === 'left' ? x : x - widthOf(words, { ...style, size }) / 2;
  const baseline = y + (size * CAP_HEIGHT) / 2;
  const { commands } = fontOf(face).getPath(words, left, baseline, size, { letterSpacing: spacing });
  // The library's own `toPathData` takes twenty times as long.
  return commands.map(({ type, ...points }) => type + Object.values(points).map(rounded).join(' ')).join('');
}

export const text = (words: string, x: number, y: number, style: Style) =>
  style.isLive ? liveText(words, x, y, style) : path(outlinesOf(words, x, y, style), style.fill);

/** Centred, and as wide as the outlines would be. */
function liveText(words: string, x: number, y: number, { fill, ...style }: Style): string {
  const [baseline, width] = [y + (style.size * CAP_HEIGHT) / 2, widthOf(words, style)].map(rounded);
  const font = `font-family="Open Sans, sans-serif" font-weight="800" font-size="${rounded(style.size)}"`;
  const fit = `text-anchor="middle" textLength="${width}" lengthAdjust="spacingAndGlyphs"`;
  return `<text x="${rounded(x)}" y="${baseline}" fill="${fill}" ${font} ${fit}>${words.replaceAll('&', '&amp;')}</text>`;
}

/** Broken into lines and set as large as fits the area, at most in the style's size. */
export function block(words: string, area: Box, style: Style): string {
  let { size } = style;
  let lines = wrapped(words, area.width, style);
  const fits = () =>
    lines.length * size * LINE_HEIGHT <= area.height &&
    lines.every((each) => widthOf(each, { ...style, size }) <= area.width);
  while (!fits()) {
    size *= 0.95;
    lines = wrapped(words, area.width, { ...style, size });
  }
  const x = style.align === 'left' ? area.x : area.x + area.width / 2;
  const first = area.y + area.height / 2 - ((lines.length - 1) * size * LINE_HEIGHT) / 2;
  return lines.map((each, index) => text(each, x, first + index * size * LINE_HEIGHT, { ...style, size })).join('');
}

function wrapped(words: string, width: number, style: Style): string[] {
  const lines: string[] = [];
  for (const word of words.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && widthOf(longer, style) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}
