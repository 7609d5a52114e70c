/*
 * Turns cents into rands, as a number or as text; a missing amount counts as 0.
 */
import { getFormattedAmount } from 'kad-engine/text';
import { DEFAULT_PRICE_FACTOR } from '../constants';

/**
 * A factor of 0 gives way to the default, as a missing one does.
 */
export const toRands = (cents: number | null | undefined, factor?: number | null) =>
  (cents ?? 0) / (factor || DEFAULT_PRICE_FACTOR);

/** "R12.50". */
export const getMonetaryValue = (cents: number | null | undefined, factor?: number | null) =>
  getFormattedAmount(toRands(cents, factor));
