import type { AppliedCoupon } from 'kad-contracts/plan';
import { generateTestId } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../format/dates';
import { formatRandAmount } from '../format/money';
import { Wallet } from '../icons/benefits';
import { KudoSavingsPlusIcon } from '../icons/membership';
import { RowNote, RowTitle } from '../ui/rowTexts';
import { PROMO_CODE_COPY } from './copy';
import { buildPromoCodeLabel, formatPromoExpiryLabel, resolveNextPaymentAmount } from './coupons';
import { PromoChip } from './PromoChip';

const { colors } = theme;

interface PromoCodesContentProps {
  appliedCoupons: AppliedCoupon[];
  isPromoApplied: boolean;
  isPromoCancelled: boolean;
  /** The plan's amount before the coupons. */
  nextPaymentAmount?: string;
  nextPaymentDate?: string;
}

export function PromoCodesContent(props: PromoCodesContentProps) {
  const { appliedCoupons, isPromoCancelled, nextPaymentDate } = props;
  if (!props.isPromoApplied) {
    return (
      <View style={styles.empty}>
        <CustomText
          value={PROMO_CODE_COPY.emptyState}
          fontSize={16}
          fontColor={colors.greyLighter}
          testID={generateTestId('promo-codes-empty-state')}
        />
      </View>
    );
  }

  const amount = resolveNextPaymentAmount(appliedCoupons, props.nextPaymentAmount);
  const price = isPromoCancelled ? 'R0' : amount && formatRandAmount(amount, true);
  return (
    <View style={styles.list}>
      {price || nextPaymentDate ? (
        <View style={styles.row} testID={generateTestId('promo-code-next-payment')}>
          <Wallet />
          <View style={styles.texts}>
            <RowTitle value={PROMO_CODE_COPY.nextPayment} />
            {nextPaymentDate ? <RowNote value={formatDate(nextPaymentDate)} /> : null}
          </View>
          <RowTitle value={price ?? ''} />
        </View>
      ) : null}
      {appliedCoupons.map((coupon) => (
        <CouponCard key={coupon.id} coupon={coupon} isCancelled={isPromoCancelled} />
      ))}
    </View>
  );
}

function CouponCard({ coupon, isCancelled }: { coupon: AppliedCoupon; isCancelled: boolean }) {
  return (
    <View accessible style={[styles.row, styles.card]} testID={generateTestId('promo-code-instruction')}>
      <KudoSavingsPlusIcon width={48} height={39} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <RowTitle value={buildPromoCodeLabel(coupon)} numberOfLines={1} style={styles.texts} />
          <PromoChip isCancelled={isCancelled} testID={generateTestId('promo-code-applied-chip')} />
        </View>
        <RowNote
          value={isCancelled ? PROMO_CODE_COPY.deactivatedValidity : formatPromoExpiryLabel(coupon.expiryDate)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { padding: 12, borderWidth: 1, borderColor: colors.skyBase, borderRadius: 15 },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
