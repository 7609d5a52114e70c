import { Dimensions } from 'react-native';

/** The window as it was when the app started; layouts made from it don't follow a later change. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');
