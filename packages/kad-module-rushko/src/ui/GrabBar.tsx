import { theme } from 'kad-ui-library';
import { Pressable, View } from 'react-native';

interface GrabBarProps {
  onRelease: () => void;
  height?: number;
  paddingTop?: number;
  color?: string;
}

/** At the top of a sheet. It acts when the touch ends or slides off it, so that a short pull closes the sheet too. */
export function GrabBar({ onRelease, height = 16, paddingTop = 8, color = theme.colors.skyBase }: GrabBarProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={{ top: 8, bottom: 20 }}
      onPressOut={onRelease}
      style={{ width: 180, height, paddingTop, alignSelf: 'center', alignItems: 'center' }}
    >
      <View style={{ width: 24, height: 3, borderRadius: 10, backgroundColor: color }} />
    </Pressable>
  );
}
