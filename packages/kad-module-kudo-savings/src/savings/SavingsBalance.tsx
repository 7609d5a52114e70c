// No screen uses this yet.

import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { BalanceConfetti } from '../icons/cards';

/** `balance` is in rands, and is shown as it is given. */
export function SavingsBalance({ balance }: { balance: number | string }) {
  return (
    <View style={styles.balance}>
      <BalanceConfetti />
      <CustomText
        value=" Since joining you saved"
        fontSize={14}
        fontFamily={Fonts.OpenSansExtraBold800}
        textTransform="uppercase"
        testID={generateTestId('since-join-txt')}
      />
      <CustomText
        value={`R${balance}`}
        fontSize={48}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={theme.colors.kudoSavings}
        testID={generateTestId('balance-txt')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ balance: { alignItems: 'center', gap: 8 } });
