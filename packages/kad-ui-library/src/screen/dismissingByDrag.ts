import { Platform } from 'react-native';

/**
 * For `keyboardDismissMode`. In a browser "on-drag" answers to every scroll, also to the app's own and to one that still
 * runs out, and would take the cursor out of the field that was just pressed.
 */
export const dismissingByDrag = Platform.OS === 'web' ? 'none' : 'on-drag';
