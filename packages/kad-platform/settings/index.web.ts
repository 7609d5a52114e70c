import { settingsFor } from './settings';

// The built app is served by the local back end itself.
export const settings = settingsFor(process.env.EXPO_PUBLIC_BACKEND_URL || globalThis.location?.origin || '');
