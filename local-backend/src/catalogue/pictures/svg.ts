/**
 * Builds SVG as plain strings. Small helpers write outlines and painted shapes, others group,
 * repeat or clip finished markup, and a last one wraps the result in a document. That document
 * carries the gradients which the light fills refer to by id, so shapes lit this way need it
 * around them. Clip ids come from a counter shared by the whole module.
 */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const box = (x: number, y: number, width: number, height: number): Box => ({ x, y, width, height });

/**
 * Keeps one decimal, which shortens the markup: 107.52 becomes 107.5.
 */
export const rounded = (value: number) => Math.round(value * 10) / 10;

/**
 * Full opacity is the SVG default and is left out.
 */
const paint = (fill: string, opacity = 1) => `fill="${fill}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}`;

export const path = (outline: string, fill: string, opacity?: number) =>
  `<path d="${outline}" ${paint(fill, opacity)}/>`;

export const line = (outline: string, colour: string, width: number, opacity = 1) =>
  `<path d="${outline}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The outline of a rectangle with round corners. */
export function outlineOf({ x, y, width, height }: Box, radius = 0): string {
  // The outline runs clockwise from just after the top left corner. A box of 100 by 40 with radius
  // 5 has straight runs of 90 and 30. The radius may not exceed half of either side: a negative
  // run would be written as "h--", which is not valid path data.
  const [r, across, down] = [radius, width - 2 * radius, height - 2 * radius].map(rounded);
  const corner = (dx: number, dy: number) =>
    radius ? `a${r} ${r} 0 0 1 ${rounded(dx * radius)} ${rounded(dy * radius)}` : '';
  return `M${rounded(x + radius)} ${rounded(y)}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h-${across}${corner(-1, -1)}v-${down}${corner(1, -1)}z`;
}

export const rect = (area: Box, fill: string, radius = 0, opacity?: number) =>
  path(outlineOf(area, radius), fill, opacity);

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, opacity?: number) =>
  `<ellipse cx="${rounded(x)}" cy="${rounded(y)}" rx="${rounded(rx)}" ry="${rounded(ry)}" ${paint(fill, opacity)}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, opacity?: number) =>
  ellipse(x, y, radius, radius, fill, opacity);

/**
 * SVG applies the list from right to left: scale, turn, then move, so the content's own origin
 * lands on x, y and is the point it turns about. The scale keeps three decimals because it is
 * multiplied by coordinates of up to 400, where the rounding then shifts a point by 0.2 at most.
 */
export const placed = (x: number, y: number, scale: number, content: string, degrees = 0) =>
  `<g transform="translate(${rounded(x)} ${rounded(y)})${degrees ? ` rotate(${degrees})` : ''} scale(${scale.toFixed(3)})">${content}</g>`;

export const repeated = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Rays from a point, far enough to fill any picture. */
export const sunburst = (x: number, y: number, fill: string, opacity: number) =>
  repeated(12, (index) => placed(x, y, 1, path('M0 0l-118-900h236z', fill, opacity), index * 30));

/**
 * Counts on across pictures, so ids stay distinct within a picture, and drawing the same one again
 * gives different ids.
 */
let clips = 0;

export function clipped(outline: string, content: string): string {
  const id = `clip${++clips}`;
  return `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}

const stops = (list: [number, string, number][]) =>
  list
    .map(([at, colour, opacity]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`)
    .join('');

/** Fills that lay light and shade over a shape. They are gradients, because the phones' decoders know no filters. */
export const light = { round: 'url(#round)', flat: 'url(#flat)', shadow: 'url(#shadow)' };

/**
 * Two stops share an offset where black turns to white. Both are fully transparent there, so the
 * colour switches without a grey blend. The gradients stretch over the box of the shape they fill,
 * so a narrow bottle and a wide box get the same proportions of light.
 */
const LIGHTING = [
  `<linearGradient id="round">${stops([
    [0, '#000', 0.2],
    [0.09, '#000', 0],
    [0.09, '#fff', 0],
    [0.19, '#fff', 0.34],
    [0.34, '#fff', 0],
    [0.68, '#000', 0],
    [1, '#000', 0.26],
  ])}</linearGradient>`,
  `<linearGradient id="flat">${stops([
    [0, '#000', 0.13],
    [0.08, '#000', 0],
    [0.08, '#fff', 0],
    [0.17, '#fff', 0.13],
    [0.4, '#fff', 0],
    [0.84, '#000', 0],
    [1, '#000', 0.16],
  ])}</linearGradient>`,
  `<radialGradient id="shadow">${stops([
    [0, '#000', 0.38],
    [0.6, '#000', 0.16],
    [1, '#000', 0],
  ])}</radialGradient>`,
].join('');

export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><!-- Motifs: Fluent Emoji, Microsoft, MIT licence. Lettering: Open Sans, OFL. --><defs>${LIGHTING}</defs>${content}</svg>`;
