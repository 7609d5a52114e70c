import { settingsFor } from './settings';

export const settings = settingsFor(process.env.EXPO_PUBLIC_BACKEND_URL || 'http://localhost:4000');
