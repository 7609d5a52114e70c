import { TouchRoom, theme } from 'kad-ui-library';
import { Pressable, View } from 'react-native';

interface GrabBarProps {
  onRelease?: () => void;
  height?: number;
  paddingTop?: number;
  color?: string;
  testID?: string;
}

/** At the top of a sheet. It acts when the touch ends or slides off it, so that a short pull closes the sheet too. */
export function GrabBar({ onRelease, height, paddingTop, color, testID }: GrabBarProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      testID={testID}
      onPressOut={onRelease}
      // In a browser, a quick tap reaches `onPressOut` only when there is an `onPress` too.
      onPress={() => {}}
      // Android's screen reader clicks without a touch.
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onRelease}
      style={{
        width: 180,
        height: height || 16,
        paddingTop: paddingTop || 8,
        alignSelf: 'center',
        alignItems: 'center',
      }}
    >
      <TouchRoom />
      <View style={{ width: 24, height: 3, borderRadius: 10, backgroundColor: color || theme.colors.skyBase }} />
    </Pressable>
  );
}
