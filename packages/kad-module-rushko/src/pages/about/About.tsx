import { Text, View } from 'react-native';

export const About = () => (
  <View>
    <Text allowFontScaling={false}>About - Make changes here to see updates</Text>
  </View>
);
