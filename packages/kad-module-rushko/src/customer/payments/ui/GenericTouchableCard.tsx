import { generateTestId } from 'kad-engine';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface GenericTouchableCardProps
  extends Pick<ViewStyle, 'backgroundColor' | 'paddingTop' | 'paddingLeft' | 'paddingRight' | 'paddingBottom'> {
  isClickable?: boolean;
  onPress?: () => void;
  testId?: string;
  children?: ReactNode;
}

/** A rounded card. It is a button only when it is clickable and has something to do. */
export function GenericTouchableCard({
  isClickable = false,
  onPress,
  testId = 'generic-card-touchable',
  backgroundColor = theme.colors.skyLighter,
  children,
  ...padding
}: GenericTouchableCardProps) {
  const card = { testID: generateTestId(testId), style: [styles.card, { backgroundColor }, padding], children };
  if (!isClickable || !onPress) return <View {...card} />;
  return <TouchableOpacity {...card} role="button" onPress={() => onPress()} />;
}

const styles = StyleSheet.create({
  card: { width: '100%', padding: theme.margin, borderRadius: theme.borderRadius },
});
