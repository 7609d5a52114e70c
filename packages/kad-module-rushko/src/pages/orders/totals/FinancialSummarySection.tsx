import type { OrderTotals } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine';
import { CuravoShieldLine, CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { TotalsToDisplay } from '../../../customer/orders/constants';
import { FreeDeliveryIcon, PromoIcon } from '../../../icons/checkoutIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { toRands } from '../../../text/money';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { DeliveryInfo } from '../../basket/DeliveryInfo';
import { type Bill, getSummaryRows, type RowKind, type SummaryRow } from './summaryRows';

const { colors } = theme;

interface FinancialSummarySectionProps extends Omit<Bill, 'totals'>, Pick<ViewProps, 'onLayout'> {
  summaryDescription: string;
  totals?: OrderTotals | null;
  /** In cents, before ordering; a placed order has its tip among its payments. */
  driverTipAmount?: number;
  orderStatus?: { code?: string } | null;
}

/** What the customer pays, and how it adds up. */
export function FinancialSummarySection({ totals, ...props }: FinancialSummarySectionProps) {
  if (!totals) return null;
  const { totalsToDisplay, financialSummaryPayments: payments } = props;
  const isPlaced = totalsToDisplay === TotalsToDisplay.OrderTotals;
  const isPaymentPending = props.orderStatus?.code === 'payment-pending';
  const money = (cents?: number) => getFormattedAmount(toRands(cents, totals.priceFactor));
  const payable = (isPlaced ? payments?.nonCreditPaymentsTotal : totals.totalPayable) ?? 0;
  const saved = totals.discountTotalExDeliveryDiscount ?? totals.discountTotal;

  return (
    <View onLayout={props.onLayout} style={styles.section}>
      {isPaymentPending && (
        <View style={styles.notice}>
          <CustomText
            value="Oops! We’re unable to display our final payment amounts below. They will reflect as soon as the issue is resolved"
            style={styles.saving}
          />
        </View>
      )}
      <View style={styles.rows}>
        {(isPlaced || payable >= 0) && (
          <View accessible>
            <View style={styles.total}>
              <CustomText value={props.summaryDescription} style={[styles.heading, styles.shrinking]} />
              <CustomText testID="payment-amount" value={money(payable)} style={styles.heading} />
            </View>
            {!!saved && <CustomText value={`You've saved ${money(saved)}`} style={[styles.saving, styles.amount]} />}
          </View>
        )}
        {getSummaryRows({ ...props, totals }, isPaymentPending).map((row) => (
          <Row key={row.kind} {...row} />
        ))}
      </View>
      {totalsToDisplay !== TotalsToDisplay.DigitalTotals && (
        <>
          <HorizontalLineDivider height={theme.margin / 2} color={colors.skyLight} />
          <View accessible style={[styles.rows, styles.total]}>
            <View style={styles.shrinking}>
              <CustomText value="Tip Amount" style={styles.heading} />
              <CustomText value="100% goes to your driver" style={styles.plain} />
            </View>
            <CustomText value={money(isPlaced ? payments?.tipAmount : props.driverTipAmount)} style={styles.heading} />
          </View>
        </>
      )}
    </View>
  );
}

function Row({ kind, amount }: SummaryRow) {
  const { label, icon, color = colors.charcoalDark } = ROW_LOOKS[kind];
  return (
    <View accessible style={styles.row}>
      <DeliveryInfo icon={icon} text={label} fontWeight="400" fontColor={color} />
      <CustomText value={amount} numberOfLines={1} style={[styles.plain, styles.amount, { color }]} />
    </View>
  );
}

const SixtyMinIcon = lookOf(serviceOptionId.SixtyMinute).icon;
const OneDayIcon = lookOf(serviceOptionId.OneDay).icon;

const ROW_LOOKS: Record<RowKind, { label: string; icon?: ReactNode; color?: string }> = {
  products: { label: 'Product Costs' },
  medicalAid: {
    label: 'Medical Aid Cover',
    icon: <CuravoShieldLine size={20} color={colors.curavoDarkTeal} />,
    color: colors.curavoDarkTeal,
  },
  spend: { label: 'Minimum Spend Saving', color: colors.specialRed },
  sixtyMinFee: { label: 'Delivery Fee', icon: <SixtyMinIcon size={20} /> },
  oneDayFee: { label: 'Delivery Fee', icon: <OneDayIcon size={20} /> },
  promo: { label: 'Promo Code Applied', icon: <PromoIcon size={20} /> },
  freeDelivery: { label: 'Free Delivery', icon: <FreeDeliveryIcon size={20} /> },
  wallet: { label: 'Wallet Applied' },
};

const styles = StyleSheet.create({
  section: { backgroundColor: colors.white },
  notice: { margin: theme.margin, marginBottom: 0, padding: 12, borderRadius: 15, backgroundColor: '#FEF4ED' },
  rows: { gap: 12, padding: theme.margin },
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  shrinking: { flexShrink: 1 },
  heading: { fontFamily: Fonts.OpenSansBold700, fontSize: 18, color: colors.charcoalDark },
  plain: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.charcoalDark },
  amount: { flexShrink: 0, textAlign: 'right' },
  saving: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.specialRed },
});
