/*
 * Words the question that asks the customer to confirm a driver tip, with the amount in bold.
 */
import { getFormattedAmount } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text } from 'react-native';
import { toRands } from '../../../text/money';
import { BoldText } from '../../../ui/text/StyledText';

/**
 * `toRands` applies `amountFactor` before the amount is formatted. The spaces sit inside the bold
 * text because JSX drops the line breaks around it, which would join the words.
 */
export function ConfirmDriverTipPopupBody({ tipAmount, amountFactor }: { tipAmount: number; amountFactor?: number }) {
  return (
    <Text style={styles.sentence}>
      Please confirm that your driver tip amount of
      <BoldText>{` ${getFormattedAmount(toRands(tipAmount, amountFactor))} `}</BoldText>
      is correct.
    </Text>
  );
}

const styles = StyleSheet.create({
  sentence: {
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    lineHeight: 20,
    color: theme.colors.charcoalDark,
    textAlign: 'center',
  },
});
