import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

interface InfoComponentProps {
  headerComponent?: ReactNode;
  subHeaderComponent?: ReactNode;
  bodyComponent?: ReactNode;
  leftIcon?: ReactNode;
  iconPosition?: 'center' | 'top';
  rightIcon?: ReactNode;
  /** What a screen reader calls the right icon's button. */
  rightIconLabel?: string;
  onRightIconPress?: () => void;
  backgroundColor?: string;
  /** Above and below the texts. */
  padding?: number;
  margin?: number;
}

/** A card with an icon and a few blocks of text. */
export function InfoComponent({
  headerComponent,
  subHeaderComponent,
  bodyComponent,
  leftIcon,
  iconPosition = 'center',
  rightIcon,
  rightIconLabel = 'Close',
  onRightIconPress,
  backgroundColor = theme.colors.white,
  padding,
  margin,
}: InfoComponentProps) {
  const spacing = {
    marginVertical: margin ?? 24,
    marginHorizontal: margin ?? theme.padding,
    paddingVertical: padding ?? theme.padding / 2,
  };
  return (
    <View style={[styles.card, spacing, { backgroundColor }]}>
      <View style={[styles.iconBox, iconPosition === 'top' ? styles.topIcon : styles.centredIcon]}>{leftIcon}</View>
      <View style={[styles.texts, { paddingVertical: padding ?? 10 }]}>
        <View style={!subHeaderComponent && styles.loneHeader}>
          {headerComponent}
          {subHeaderComponent}
        </View>
        <View style={styles.body}>{bodyComponent}</View>
      </View>
      {!!rightIcon && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={rightIconLabel}
          onPress={() => onRightIconPress?.()}
          style={[styles.iconBox, styles.rightIcon]}
        >
          {rightIcon}
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderRadius: 16, overflow: 'hidden' },
  iconBox: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  topIcon: { alignSelf: 'flex-start' },
  centredIcon: { paddingLeft: 10 },
  rightIcon: { paddingRight: 10 },
  texts: { flex: 1, paddingRight: 22 },
  loneHeader: { marginTop: 14 },
  body: { marginTop: 10 },
});
