/*
 * Defines the documents feature with no entries of its own.
 */
import type { Feature } from 'kad-engine';

export const documentsFeature: Feature = {};
