import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

/** Without an action it is a plain view: screen readers would call it disabled, and every button in it too. */
export function Touchable(props: TouchableOpacityProps) {
  return props.onPress ? <TouchableOpacity accessibilityRole="button" {...props} /> : <View {...props} />;
}
