/*
 * Draws letter outlines as a grey PNG: contours are flattened into straight edges, scan lines cut
 * those edges, and the spans between the cuts are darkened. `pngOf` gets the edges from `edgesOf`,
 * which bends Q steps through `alongCurve`, then compresses the rows and wraps them with `chunk`.
 * Coordinates are pixels with y pointing down, and spaces separate the numbers of a step.
 */
import { crc32, deflateSync } from 'node:zlib';

type Point = [x: number, y: number];

const CURVE_STEPS = 4;
/** Scan lines for each row of pixels; they smooth the edges. */
const SAMPLES = 3;

/** Fills outlines, black on white, into a PNG file. It knows the steps that lettering is made of: M, L, Q and Z. */
export function pngOf(outlines: string, width: number, height: number): Buffer {
  const crossings = Array.from({ length: height * SAMPLES }, () => [] as { x: number; turn: number }[]);
  for (const [[x0, y0], [x1, y1]] of edgesOf(outlines)) {
    // The smaller y counts and the larger does not, so a corner where one edge runs on into the
    // next is met once. A level edge gives no lines, which keeps the division by `y1 - y0` from
    // meeting zero.
    for (let line = Math.ceil(Math.min(y0, y1) * SAMPLES); line < Math.max(y0, y1) * SAMPLES; line++) {
      crossings[line]?.push({ x: x0 + ((line / SAMPLES - y0) * (x1 - x0)) / (y1 - y0), turn: Math.sign(y1 - y0) });
    }
  }

  // Each row of a PNG begins with the number of its filter, here none.
  const pixels = new Uint8ClampedArray((width + 1) * height).fill(255);
  for (const [line, found] of crossings.entries()) {
    const row = pixels.subarray(Math.floor(line / SAMPLES) * (width + 1)).subarray(0, width + 1);
    let [winding, left] = [0, 0];
    for (const { x: right, turn } of found.sort((one, other) => one.x - other.x)) {
      for (let x = Math.floor(left); winding !== 0 && x < right; x++) {
        // A scan line takes up to 255 / 3 = 85 from a pixel, by the share of its width that is
        // covered: a span from 2.5 to 4 takes about 42 from pixel 2 and 85 from pixel 3.
        row[x + 1] = (row[x + 1] ?? 0) - ((Math.min(x + 1, right) - Math.max(x, left)) * 255) / SAMPLES;
      }
      [winding, left] = [winding + turn, right];
    }
    // Set last, because a span that starts left of the picture can write into this byte.
    row[0] = 0;
  }

  const eightBitGrey = Buffer.from([8, 0, 0, 0, 0]);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', Buffer.concat([uint32(width), uint32(height), eightBitGrey])),
    chunk('IDAT', deflateSync(Buffer.from(pixels.buffer))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function edgesOf(outlines: string): [Point, Point][] {
  return outlines.split('M').flatMap((contour) => {
    const points: Point[] = [];
    for (const step of contour.split(/[LQZ]/).filter(Boolean)) {
      const [x = 0, y = 0, endX, endY = 0] = step.split(' ').map(Number);
      const start = points.at(-1);
      points.push(...(start && endX !== undefined ? alongCurve(start, [x, y], [endX, endY]) : [[x, y] as Point]));
    }
    // For index 0, `at(-1)` is the last point, so a contour is closed even without its Z.
    return points.map((point, index): [Point, Point] => [points.at(index - 1) ?? point, point]);
  });
}

const alongCurve = (start: Point, control: Point, end: Point) =>
  Array.from({ length: CURVE_STEPS }, (_, step): Point => {
    // Runs 0.25, 0.5, 0.75, 1; the start is in the list already.
    const t = (step + 1) / CURVE_STEPS;
    const at = (axis: 0 | 1) => (1 - t) ** 2 * start[axis] + 2 * t * (1 - t) * control[axis] + t ** 2 * end[axis];
    return [at(0), at(1)];
  });

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), body, uint32(crc32(body))]);
}

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}
