/*
 * An empty feature: slips hand the engine nothing through it.
 */
import type { Feature } from 'kad-engine';

export const slipsFeature: Feature = {};
