import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { BackButtonArrow } from '../icons/arrows';

interface HeaderBarProps {
  /** Without it there is no arrow. */
  onBack?: () => void;
  backLabel?: string;
  backTestID?: string;
  arrowColor?: string;
  /** Hides the arrow only; a press in its place still goes back. */
  isArrowHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What follows the arrow. */
  children?: ReactNode;
}

/** The row of every page's header: arrow and title stand still from page to page. */
export function HeaderBar({
  onBack,
  backLabel = 'Back',
  backTestID,
  arrowColor,
  isArrowHidden = false,
  style,
  children,
}: HeaderBarProps) {
  return (
    <View style={[styles.bar, style]}>
      {onBack && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={backLabel}
          testID={backTestID}
          onPress={onBack}
          style={styles.back}
        >
          {!isArrowHidden && <BackButtonArrow color={arrowColor} />}
        </TouchableOpacity>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 62, paddingTop: 5, paddingBottom: 7 },
  back: { width: 56, height: 50, paddingLeft: 16, alignItems: 'center', justifyContent: 'center' },
});
