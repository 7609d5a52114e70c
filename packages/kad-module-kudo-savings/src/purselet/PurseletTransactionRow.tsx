import { Image } from 'expo-image';
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { KS_COLORS } from '../colors';
import { getImageURL } from '../services';
import { SlipShimmerBlock } from '../ui/SlipShimmerBlock';
import { useIsNarrow } from '../ui/useIsNarrow';
import type { PurseletTransaction } from './transactions';

const amountColors = {
  earn: KS_COLORS.purseletTransactionEarnAmount,
  redeem: KS_COLORS.purseletTransactionRedeemAmount,
};

interface PurseletTransactionRowProps {
  transaction: PurseletTransaction;
  hasDivider: boolean;
}

export function PurseletTransactionRow({ transaction, hasDivider }: PurseletTransactionRowProps) {
  const { id, imageId, dateTime, location, amount, displayType } = transaction;
  const testID = generateTestId(`purselet-transaction-row-${id}`);
  const isNarrow = useIsNarrow();
  const line = { fontSize: 12, fontColor: KS_COLORS.purseletTransactionContent, numberOfLines: 1 };
  return (
    <View accessible style={[styles.row, isNarrow && styles.narrowRow, hasDivider && styles.divided]} testID={testID}>
      <Image
        source={imageId ? { uri: getImageURL(imageId) } : undefined}
        recyclingKey={imageId}
        contentFit="contain"
        accessibilityLabel=""
        style={[styles.circle, styles.picture]}
        testID={`${testID}-zephor-icon`}
      />
      <View style={styles.middle}>
        <CustomText {...line} value={dateTime} fontFamily={Fonts.OpenSansBold700} testID={`${testID}-date-time`} />
        <CustomText {...line} value={location} testID={`${testID}-location`} />
      </View>
      <CustomText
        value={amount}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={amountColors[displayType]}
        numberOfLines={1}
        style={styles.amount}
        testID={`${testID}-amount`}
      />
    </View>
  );
}

const PLACEHOLDER_ROWS = [1, 2, 3, 4, 5, 6];

export function PurseletTransactionsShimmerLoader() {
  return (
    <View accessible role="progressbar" aria-label="Loading">
      {PLACEHOLDER_ROWS.map((row) => (
        <View key={row} style={[styles.row, row < PLACEHOLDER_ROWS.length && styles.divided]}>
          <View style={[styles.circle, styles.blank]} />
          <View style={styles.middle}>
            <SlipShimmerBlock shimmerWidth={156} shimmerHeight={12} shimmerGreyBoxWidth={92} />
            <SlipShimmerBlock shimmerWidth={180} shimmerHeight={12} shimmerGreyBoxWidth={112} />
          </View>
          <SlipShimmerBlock shimmerWidth={58} shimmerHeight={14} shimmerGreyBoxWidth={30} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 13, paddingHorizontal: 14 },
  narrowRow: { paddingHorizontal: 0 },
  divided: { borderBottomWidth: 1, borderBottomColor: KS_COLORS.purseletTransactionDivider },
  circle: { width: 36, height: 36, borderRadius: 18 },
  picture: { borderWidth: 1, borderColor: theme.colors.skyBase },
  blank: { backgroundColor: theme.colors.skyBase },
  middle: { flex: 1, gap: 4 },
  amount: { minWidth: 72, textAlign: 'right' },
});
