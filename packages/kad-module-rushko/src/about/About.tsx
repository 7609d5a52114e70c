/*
 * Shows a single line of text with the screen's name.
 */
import { Text, View } from 'react-native';
import { Screens } from '../constants';

export const About = () => (
  <View>
    <Text allowFontScaling={false}>{Screens.About} - Make changes here to see updates</Text>
  </View>
);
