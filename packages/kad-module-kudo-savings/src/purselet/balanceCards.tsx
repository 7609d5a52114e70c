import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KS_COLORS, KS_VOUCHER_COLORS } from '../colors';
import { UNKNOWN_AMOUNT } from '../format/money';
import { KS_HOME_COPY } from '../home/copy';
import { Bike } from '../icons/benefits';
import { TrolleyIcon } from '../icons/featureIcons';
import { PurseletIcon } from '../icons/vouchers';
import { fitFontSize } from '../ui/fitFontSize';
import { GradientCard } from '../ui/GradientCard';
import { useIsNarrow } from '../ui/useIsNarrow';

const { colors } = theme;

interface PurseletBalanceCardProps {
  balance?: string;
  onPayInStore: () => void;
  onPayOnline: () => void;
}

/** The dashboard's card. */
export function PurseletBalanceCard({ balance, onPayInStore, onPayOnline }: PurseletBalanceCardProps) {
  const testID = generateTestId('purselet-balance-card');
  const fontSize = useIsNarrow() ? 12 : 14;
  return (
    <GradientCard {...dashboardFrame} contentStyle={styles.dashboardCard} testID={testID}>
      <BalanceRow balance={balance} logoWidth={132} fontSize={36} testID={testID} />
      <View style={styles.actions}>
        <Button
          {...actionShape}
          fontSize={fontSize}
          title={KS_HOME_COPY.payInStore}
          buttonColor={colors.raDerizuFauxSalmon}
          titleColor={colors.white}
          LeadingIcon={<TrolleyIcon width={20} height={19} fillColor={colors.white} />}
          onPress={onPayInStore}
          testID={`${testID}-pay-in-store`}
        />
        <Button
          {...actionShape}
          fontSize={fontSize}
          title={KS_HOME_COPY.payOnline}
          buttonColor={colors.white}
          titleColor={colors.raDerizuFauxSalmon}
          LeadingIcon={<Bike width={20} height={20} fillColor={colors.raDerizuFauxSalmon} />}
          onPress={onPayOnline}
          testID={`${testID}-pay-online`}
        />
      </View>
    </GradientCard>
  );
}

export function PurseletTransactionsBalanceCard({ balance }: { balance?: string }) {
  const testID = generateTestId('purselet-transactions-balance-card');
  return (
    <GradientCard
      border={KS_VOUCHER_COLORS.purseletBorderGradient}
      borderWidth={1.5}
      fill={KS_VOUCHER_COLORS.purseletGradient}
      radius={20}
      hasShadow
      contentStyle={styles.historyCard}
      testID={testID}
    >
      <BalanceRow balance={balance} logoWidth={124} fontSize={32} testID={testID} />
    </GradientCard>
  );
}

interface BalanceRowProps {
  balance?: string;
  logoWidth: number;
  fontSize: number;
  testID: string;
}

/** The margins of the screen and of the card, and the gap. */
const AROUND_THE_ROW = 76;
const MIN_FONT_SCALE = 0.7;
const LOGO_RATIO = 51 / 132;

function BalanceRow({ balance = UNKNOWN_AMOUNT, logoWidth, fontSize, testID }: BalanceRowProps) {
  const room = useWindowDimensions().width - AROUND_THE_ROW;
  const width = Math.min(logoWidth, room * 0.44);
  return (
    <View style={styles.row}>
      <View accessible role="img" aria-label="Purselet">
        <PurseletIcon width={width} height={width * LOGO_RATIO} />
      </View>
      <View style={styles.balance}>
        <CustomText
          value={KS_HOME_COPY.rewardsBalanceLabel}
          fontSize={10}
          letterSpacing={1}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.kudoSavings}
          textTransform="uppercase"
        />
        <CustomText
          value={balance}
          fontSize={Math.max(fontSize * MIN_FONT_SCALE, fitFontSize(balance, fontSize, room - width))}
          lineHeight={fontSize + 6}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={KS_COLORS.purseletRandValue}
          numberOfLines={1}
          testID={`${testID}-amount`}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dashboardCard: { gap: 16, padding: 16, paddingTop: 18 },
  historyCard: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  balance: { flex: 1, alignItems: 'flex-end' },
  actions: { flexDirection: 'row', gap: 10 },
  action: { flex: 1 },
});

const dashboardFrame = {
  radius: 32,
  borderWidth: 1.5,
  border: {
    colors: KS_COLORS.purseletCardBorderGradient,
    locations: [0, 0.6, 1],
    start: { x: 0, y: 0 },
    end: { x: 1, y: 1 },
  },
  fill: {
    colors: KS_COLORS.purseletCardGradient,
    locations: [0.136, 0.288, 0.589, 0.951],
    start: { x: 0, y: 0.15 },
    end: { x: 1, y: 0.85 },
  },
} as const;

const actionShape = {
  height: 40,
  borderRadius: 15,
  fontFamily: Fonts.OpenSansBold700,
  style: styles.action,
};
