/*
 * Draws a pressable row with an optional icon, one or two texts and a chevron. The props decide
 * its look and what it tells a screen reader, and the row holds no state.
 */
import { CustomText, selectedState, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronArrow } from '../../../icons/arrows';
import { PaymentCardTick } from '../../../icons/signs';
import { text } from './textStyles';

interface ReturnAndCreditItemProps {
  icon?: ReactNode;
  title?: string;
  description?: string;
  /**
   * Without it the row is disabled and loses its button role, though the chevron stays.
   */
  onPress?: () => void;
  disabled?: boolean;
  /** No gap below the row. */
  noSpace?: boolean;
  /**
   * The solid variant adds a background and raises the minimum height from 52 to 56.
   */
  variant?: 'default' | 'solid';
  /** The title names a choice, and is bold. */
  isOption?: boolean;
  /**
   * Has three cases: undefined announces no selected state, false announces not selected, and true
   * also draws the tick. The tick sits inside the icon box, so a row without an icon shows none.
   */
  isSelected?: boolean;
  testID?: string;
}

/**
 * Both sides of the square icon box. It is exported so that other layouts can line up with these
 * rows.
 */
export const ROW_ICON_SIZE = 45;

export function ReturnAndCreditItem(props: ReturnAndCreditItemProps) {
  const { icon, title, description, onPress, disabled, noSpace, variant, isOption, isSelected, testID } = props;
  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : undefined}
      {...(isSelected !== undefined && selectedState(isSelected))}
      testID={testID && `return-and-credit-item-${testID}`}
      disabled={disabled || !onPress}
      onPress={() => onPress?.()}
      style={[styles.row, !noSpace && styles.spaced, variant === 'solid' && styles.solid]}
    >
      {icon && (
        <View style={styles.icon}>
          {icon}
          {isSelected && (
            <View style={styles.tick}>
              <PaymentCardTick />
            </View>
          )}
        </View>
      )}
      <View style={[styles.texts, isOption && styles.option, !icon && styles.withoutIcon]}>
        {!!title && <CustomText value={title} style={isOption ? text.bold : text.quiet} />}
        {!!description && <CustomText value={description} style={text.heading} />}
      </View>
      <ChevronArrow />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingRight: 15, borderRadius: 15 },
  spaced: { marginBottom: 15 },
  solid: { minHeight: 56, backgroundColor: theme.colors.skyLight },
  icon: { width: ROW_ICON_SIZE, height: ROW_ICON_SIZE, alignItems: 'center', justifyContent: 'center' },
  tick: { position: 'absolute', top: -1, right: -2, transform: [{ scale: 0.7 }] },
  texts: { flex: 1, paddingVertical: 4, paddingRight: 8 },
  // Clear of the tick.
  option: { paddingLeft: 6 },
  withoutIcon: { paddingLeft: 15 },
});
