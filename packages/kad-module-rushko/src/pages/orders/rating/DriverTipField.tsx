import type { DriverTipAmounts } from 'kad-contracts/payments';
import { Fonts, type TextInputHandle, theme, useFocusOnOpening } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DriverTipIcon } from '../../../icons/checkoutIcons';
import type { serviceOptionId } from '../../../serviceOptions';
import { getMonetaryValue, toRands } from '../../../text/money';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { StyledText } from '../../../ui/text/StyledText';
import { TipAmountList } from '../ui/TipAmountList';
import { readWholeRands, tipDifferenceNotice } from './tipTexts';

const { colors } = theme;

/** Amounts are in cents. */
export interface DriverTipFieldProps {
  editableTipAmount: number;
  orderTipAmount: number;
  tipAmounts: DriverTipAmounts;
  serviceOption: serviceOptionId;
  onTipAmountUpdate: (amount: number) => void;
}

/** The tip in the rating sheet: typed, or one of the offered amounts. */
export function DriverTipField(props: DriverTipFieldProps) {
  const { editableTipAmount, orderTipAmount, onTipAmountUpdate } = props;
  const field = useFocusOnOpening<TextInputHandle>();
  const notice = tipDifferenceNotice(orderTipAmount, editableTipAmount);

  return (
    <View style={styles.tip}>
      <View style={styles.block}>
        <StyledText fontSize={16} fontWeight="700" fontColor={colors.charcoalDark}>
          Happy with your tip?
        </StyledText>
        <StyledText fontWeight="400" fontColor={colors.greyLight}>
          {orderTipAmount > 0
            ? `You have already been charged ${getMonetaryValue(orderTipAmount)}. You can change this amount based on your experience.`
            : 'You can still add an amount based on your experience.'}
        </StyledText>
        <CustomTextInput
          inputRef={field}
          label="Enter Custom Amount"
          textInputValue={`R ${Math.trunc(toRands(editableTipAmount))}`}
          handleOnChange={(text) => onTipAmountUpdate(readWholeRands(text))}
          keyboardType="number-pad"
          leftComponent={
            <View style={styles.icon}>
              <DriverTipIcon />
            </View>
          }
          width="100%"
          height={56}
          marginTop={8}
          textAlign="left"
          paddingLeft={12}
          fontSize={16}
          fontFamily={Fonts.OpenSansSemiBold600}
        />
      </View>
      <TipAmountList
        driverTipAmounts={props.tipAmounts}
        selectedTipAmount={editableTipAmount}
        serviceOption={props.serviceOption}
        onTipAmountPressed={onTipAmountUpdate}
        onCustomTipAmountPressed={() => field.current?.focus()}
      />
      <View style={styles.block}>
        {notice && (
          <StyledText fontSize={12} fontColor={colors.brindleDark} accessibilityLiveRegion="polite">
            {notice}
          </StyledText>
        )}
        <StyledText fontSize={12} fontWeight="400" fontColor={colors.greyLighter}>
          Driver tips appear as separate deductions from your bank statement of which 100% goes to your driver.
        </StyledText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { gap: 8 },
  block: { gap: 4, paddingHorizontal: 16 },
  icon: { paddingLeft: 16 },
});
