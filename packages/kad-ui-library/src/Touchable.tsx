import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

/** Without an action it is a plain view: screen readers would otherwise call it, and every button in it, disabled. */
export function Touchable(props: TouchableOpacityProps) {
  return props.onPress ? <TouchableOpacity accessibilityRole="button" {...props} /> : <View {...props} />;
}
