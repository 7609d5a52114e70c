import type { Feature } from 'kad-engine';
import { creditAndReturns } from '../../customer/returns/slice';
import { screens } from './screens';

export const returnsFeature: Feature = { screens, slices: { creditAndReturns } };
