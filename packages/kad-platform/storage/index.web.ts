import { browserStorage } from './browserStorage.web';

export const storage = browserStorage('plain:');
