import { generateTestId, getFormattedAmount, useStoreState } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { PurseletIcon } from '../../paying/purselet/icons';

const { colors } = theme;

interface OrderSummaryPurseletSectionProps {
  /** In rands. */
  purseletBalance?: number | string;
  payWithPurselet: () => void;
}

export function OrderSummaryPurseletSection({ purseletBalance, payWithPurselet }: OrderSummaryPurseletSectionProps) {
  const isOffered = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableZephor));
  const balance = Number(purseletBalance) || 0;
  if (!isOffered || balance <= 0) return null;
  return (
    <View testID={generateTestId('order-summary-purselet-section')} style={styles.row}>
      <View style={styles.icon}>
        <PurseletIcon width={32} height={30} />
      </View>
      <View style={styles.texts}>
        <CustomText value="Purselet rewards balance" fontSize={14} lineHeight={18} fontColor={colors.greyLight} />
        <CustomText value={getFormattedAmount(balance)} style={styles.balance} />
      </View>
      <Button
        testID={generateTestId('order-summary-pay-with-purselet-btn')}
        title="Pay with Purselet"
        width="auto"
        height={40}
        paddingHorizontal={16}
        borderRadius={15}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        titleColor={colors.raDerizuFauxSalmon}
        buttonColor={colors.kudoSavingsLight}
        onPress={() => payWithPurselet()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingLeft: 12, paddingRight: 16 },
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, marginLeft: 8 },
  balance: {
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 18,
    lineHeight: 20,
    letterSpacing: 0.27,
    color: colors.charcoalbase,
  },
});
