import type { Feature } from 'kad-engine';

export const purseletFeature: Feature = {};
