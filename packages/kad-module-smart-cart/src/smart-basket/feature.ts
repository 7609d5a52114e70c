import type { Feature } from 'kad-engine';

export const smartBasketFeature: Feature = {};
