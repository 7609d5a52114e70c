/** A browser needs no root for gestures, and the library would weigh on the first load. */
export { View as GestureRoot } from 'react-native';
