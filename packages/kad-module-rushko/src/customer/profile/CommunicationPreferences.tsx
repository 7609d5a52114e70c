// No screen uses this yet.

import { ScreenContainer } from '../../ui/ScreenContainer';

/** An empty page: customers choose how the shop reaches them in My Profile. */
export const CommunicationPreferences = () => <ScreenContainer />;
