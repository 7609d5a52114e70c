import type { Feature } from 'kad-engine';

export const promoCodesFeature: Feature = {};
