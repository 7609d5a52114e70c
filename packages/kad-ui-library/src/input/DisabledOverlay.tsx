import { StyleSheet, View } from 'react-native';
import { getInsetBorderRadius } from '../corners';
import { theme } from '../theme';

interface DisabledOverlayProps {
  /** Inside the border, with a white line between them. */
  isPadded?: boolean;
  borderRadius?: number;
  /** For a side on which the field goes on. */
  squareLeft?: boolean;
  squareRight?: boolean;
  testID?: string;
}

/** Greys the part of a field that is locked. */
export function DisabledOverlay({
  isPadded = false,
  borderRadius = theme.borderRadius,
  squareLeft = false,
  squareRight = false,
  testID,
}: DisabledOverlayProps) {
  const inset = isPadded ? 4 : 0;
  const radius = getInsetBorderRadius(borderRadius, inset);
  const left = squareLeft ? 0 : radius;
  const right = squareRight ? 0 : radius;
  const corners = {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
  return <View testID={testID} style={[styles.overlay, { inset }, corners]} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', backgroundColor: theme.colors.skyLight, pointerEvents: 'none' },
});
