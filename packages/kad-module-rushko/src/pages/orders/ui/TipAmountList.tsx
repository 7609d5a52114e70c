/*
 * Shows a horizontal row of tip chips: the offered amounts and one custom chip. It holds no state:
 * selection, position and edit icon all follow from the props on each render, and presses go back
 * through the two callbacks. Without an offer nothing is rendered.
 */
import type { DriverTipAmounts } from 'kad-contracts/payments';
import { EditIcon, selectedState, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import type { serviceOptionId } from '../../../serviceOptions';
import { toRands } from '../../../text/money';
import { StyledText } from '../../../ui/text/StyledText';

interface TipAmountListProps {
  driverTipAmounts?: DriverTipAmounts | null;
  /** In cents, like all amounts here. */
  selectedTipAmount?: number;
  /** What the customer has typed. */
  customTipAmount?: number;
  /** The custom chip shows its amount, and then stands first. */
  showCustomTipAmount?: boolean;
  onTipAmountPressed?: (amount: number, serviceOption: serviceOptionId) => void;
  onCustomTipAmountPressed?: () => void;
  serviceOption: serviceOptionId;
}

/** The offered tips and one of the customer's own. Whoever holds the list keeps the chosen amount. */
export function TipAmountList({
  driverTipAmounts: offer,
  selectedTipAmount,
  customTipAmount,
  showCustomTipAmount,
  onTipAmountPressed,
  onCustomTipAmountPressed,
  serviceOption,
}: TipAmountListProps) {
  if (!offer) return null;
  const { driverTipAmounts: amounts, amountFactor } = offer;
  // A chosen amount counts as custom when it is not on offer: with 2000 and 3000 offered, 1550 is
  // custom and 3000 is not. An amount of 0 or none selects nothing.
  const isCustomSelected = !!selectedTipAmount && !amounts.includes(selectedTipAmount);
  // The typed amount goes before the selected one, and 0 means that the chip reads "Custom". With
  // 4000 typed and 2000 selected the chip shows R40, yet R20 stays selected.
  const shownAmount = (showCustomTipAmount && (customTipAmount || (isCustomSelected && selectedTipAmount))) || 0;

  // The amount is not rounded here, so 1550 reads R15.5, while the offered chips are cut to whole
  // rands. With `showCustomTipAmount` only this chip can have the edit icon; without it the icon
  // goes to whichever chip is selected.
  const customChip = (
    <TipAmountListItem
      label={shownAmount ? `R${toRands(shownAmount, amountFactor)}` : 'Custom'}
      isSelected={isCustomSelected}
      hasEditIcon={showCustomTipAmount ? !!shownAmount : isCustomSelected}
      onPress={onCustomTipAmountPressed}
    />
  );
  // "handled" lets a tap reach a chip while the keyboard is open, instead of only closing the
  // keyboard. Amounts serve as keys, so an offer must not repeat one.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {shownAmount > 0 && customChip}
      {amounts.map((amount) => (
        <TipAmountListItem
          key={amount}
          label={`R${toRands(amount, amountFactor).toFixed(0)}`}
          isSelected={amount === selectedTipAmount}
          hasEditIcon={!showCustomTipAmount && amount === selectedTipAmount}
          onPress={onTipAmountPressed && (() => onTipAmountPressed(amount, serviceOption))}
        />
      ))}
      {shownAmount <= 0 && customChip}
    </ScrollView>
  );
}

interface TipAmountListItemProps {
  label: string;
  isSelected: boolean;
  hasEditIcon: boolean;
  onPress?: () => void;
}

/**
 * A chip without a handler is disabled, so leaving out a callback makes its chips read-only.
 */
function TipAmountListItem({ label, isSelected, hasEditIcon, onPress }: TipAmountListItemProps) {
  const color = isSelected ? theme.colors.white : theme.colors.greyLight;
  return (
    <TouchableOpacity
      testID="tip-amount-list-item"
      accessibilityRole="button"
      {...selectedState(isSelected)}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={[styles.chip, isSelected && styles.selectedChip]}
    >
      {hasEditIcon && <EditIcon size={14} color={color} />}
      <StyledText fontWeight="700" fontColor={color}>
        {label}
      </StyledText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 56,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: theme.colors.skyLight,
  },
  selectedChip: { backgroundColor: theme.colors.brindleTeal },
});
