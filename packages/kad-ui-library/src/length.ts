import type { DimensionValue } from 'react-native';

/** A length as callers write it ("16px", "50%", "auto"), as plain styles take it. */
export function toLength(length?: string): DimensionValue | undefined {
  if (!length) return undefined;
  return length.endsWith('%') || length === 'auto' ? (length as DimensionValue) : toPixels(length);
}

export function toPixels(length?: string): number | undefined {
  return length ? Number.parseFloat(length) : undefined;
}
