// No screen uses this yet.

import * as designSystem from 'kad-ui-library';
import { KadModal } from './dialogs/KadModal';

/**
 * The whole design system in one record. Our own packages import by name instead, so that they load only what they draw.
 */
export const UiComponents = { ...designSystem, KadModal };
