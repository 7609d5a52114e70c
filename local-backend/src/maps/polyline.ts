/*
 * Packs a list of points into one short text, each point written as its difference from the one
 * before.
 */
import type { Coordinates } from 'kad-contracts/common';

/** The published polyline format: differences at five decimals, in chunks of five bits. */
export function encodePolyline(points: Coordinates[]): string {
  let before = [0, 0];
  return points
    .flatMap(({ latitude, longitude }) => {
      // Rounding comes before subtracting, so that rounding errors don't add up along the line.
      const now = [Math.round(latitude * 1e5), Math.round(longitude * 1e5)];
      const steps = now.map((value, index) => value - (before[index] ?? 0));
      before = now;
      return steps;
    })
    .map(encodeNumber)
    .join('');
}

function encodeNumber(value: number): string {
  // The sign moves to the lowest bit: 1 becomes 2, and -1 becomes 1.
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let text = '';
  while (rest >= 32) {
    text += String.fromCharCode((32 | (rest & 31)) + 63);
    rest >>= 5;
  }
  return text + String.fromCharCode(rest + 63);
}
