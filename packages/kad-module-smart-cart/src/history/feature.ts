/*
 * Declares the history feature as an empty object, contributing no entries.
 */
import type { Feature } from 'kad-engine';

export const historyFeature: Feature = {};
