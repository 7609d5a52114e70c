/*
 * An empty feature: savings hand the engine nothing through it.
 */
import type { Feature } from 'kad-engine';

export const savingsFeature: Feature = {};
