import * as featureIcons from './featureIcons';
import * as iconSet from './iconSet';
import * as logos from './logos';
import * as planIcons from './planIcons';

/** Every drawing of the package by its name. */
export const loyaltyIcons = { ...iconSet, ...logos, ...featureIcons, ...planIcons };
