/*
 * Exports an empty `Feature`, so the terms contribute nothing through it.
 */
import type { Feature } from 'kad-engine';

export const termsFeature: Feature = {};
