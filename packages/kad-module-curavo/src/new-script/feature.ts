import type { Feature } from 'kad-engine';

export const newScriptFeature: Feature = {};
