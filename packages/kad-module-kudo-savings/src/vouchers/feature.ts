import type { Feature } from 'kad-engine';

export const vouchersFeature: Feature = {};
