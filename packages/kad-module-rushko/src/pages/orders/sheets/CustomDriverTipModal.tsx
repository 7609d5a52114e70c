import { getFormattedAmount } from 'kad-engine';
import { Fonts, type TextInputHandle, theme, useFocusOnOpening } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_AMOUNT_FACTOR, MINIMUM_TIP_AMOUNT } from '../../../constants';
import { readTip } from '../../../customer/orders/rules/tips';
import {
  addCurrencyToTipAmount,
  determineCustomTipInputValue,
  validateTipAmount,
} from '../../../customer/orders/rules/tipText';
import type { serviceOptionId } from '../../../serviceOptions';
import { toRands } from '../../../text/money';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import type { SheetProps } from './NoteSheet';

/** Amounts are in cents. */
interface CustomDriverTipModalProps extends SheetProps {
  tipAmount?: number;
  minimumTipAmount?: number;
  amountFactor?: number;
  currencySymbol?: string;
  serviceOption: serviceOptionId;
  onTipAmountUpdate: (amount: number, serviceOption: serviceOptionId) => void;
}

/** Every opening starts from the present tip. */
export const CustomDriverTipModal = (props: CustomDriverTipModalProps) =>
  props.visible && <TipSheet key={props.tipAmount} {...props} />;

function TipSheet({
  tipAmount = 0,
  minimumTipAmount = MINIMUM_TIP_AMOUNT,
  amountFactor = DEFAULT_AMOUNT_FACTOR,
  currencySymbol = 'R',
  serviceOption,
  onTipAmountUpdate,
  ...sheet
}: CustomDriverTipModalProps) {
  const field = useFocusOnOpening<TextInputHandle>();
  const [typed, setTyped] = useState<string>();
  const text = typed ?? determineCustomTipInputValue(tipAmount, amountFactor, currencySymbol);
  const amount = readTip(text, currencySymbol, amountFactor);
  const isTooSmall = typed !== undefined && amount < minimumTipAmount;
  const minimum = getFormattedAmount(toRands(minimumTipAmount, amountFactor)).replace('R', currencySymbol);

  return (
    <GenericModal
      {...sheet}
      heading={tipAmount ? 'Update Custom Amount' : 'Enter custom amount'}
      primaryButtonText="Update Tip"
      primaryButtonDisabled={isTooSmall}
      primaryButtonOnSelected={() => onTipAmountUpdate(amount, serviceOption)}
      secondaryButtonText="No Tip"
      secondaryButtonOnSelected={() => onTipAmountUpdate(0, serviceOption)}
    >
      <StyledDivider marginBottom={theme.margin} />
      <View style={styles.field}>
        <CustomTextInput
          inputRef={field}
          testID="custom-driver-tip-amount"
          label="Enter Custom Amount"
          textInputValue={text}
          handleOnChange={(next) =>
            setTyped(addCurrencyToTipAmount(validateTipAmount(next, currencySymbol), currencySymbol))
          }
          hasError={isTooSmall}
          errorText={isTooSmall ? `Minimum tip amount of ${minimum}` : undefined}
          keyboardType="number-pad"
          width="100%"
          height={56}
          textAlign="left"
          paddingLeft={theme.margin}
          fontFamily={Fonts.OpenSansSemiBold600}
        />
      </View>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: theme.margin },
});
