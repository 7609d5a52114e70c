import type { Product } from '../../product';
import { box, clipped, light, line, path, rect } from '../svg';

/** A pack on a square of 400, centred, standing on the baseline. */
export interface Shape {
  width: number;
  draw(product: Product): string;
}

export const SQUARE = 400;
export const BASELINE = 362;

/** A printed surface: the print cut to the outline, lit, with an edge that sets a pale pack off from white. */
export const surface = (outline: string, print: string, lighting = light.round) =>
  clipped(outline, print) + path(outline, lighting) + line(outline, '#000', 1, 0.14);

/** A print of one colour. */
export const plain = (fill: string, opacity?: number) => rect(box(0, 0, SQUARE, SQUARE), fill, 0, opacity);
