import * as designSystem from 'kad-ui-library';
import { KadModal } from './dialogs/KadModal';

/**
 * The whole design system in one record. Our own packages import by name instead, so that they load only what they draw.
 * Nothing uses it yet.
 */
export const UiComponents = { ...designSystem, KadModal };
