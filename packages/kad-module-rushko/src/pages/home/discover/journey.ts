import type { DisplayCategory } from 'kad-contracts/catalogue';
import { spaceToCamelCase } from '../../../analytics/journeyKey';

/** What analytics calls an addition to the basket that is owed to this category. */
export const discoverJourneyOf = ({ name }: DisplayCategory) => `discover_${spaceToCamelCase(name ?? '')}`;
