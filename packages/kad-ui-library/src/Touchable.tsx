import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { spokenAs } from './accessibility/spokenAs';

/** Without an action it is a plain view: screen readers would otherwise call it, and every button in it, disabled. */
export function Touchable(props: TouchableOpacityProps) {
  if (!props.onPress) return <View {...props} />;
  return (
    <TouchableOpacity accessibilityRole="button" {...props} {...spokenAs(props.accessibilityLabel, props.children)} />
  );
}
