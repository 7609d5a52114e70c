/*
 * Declares the recipe feature, with nothing set in it.
 */
import type { Feature } from 'kad-engine';

export const recipeFeature: Feature = {};
