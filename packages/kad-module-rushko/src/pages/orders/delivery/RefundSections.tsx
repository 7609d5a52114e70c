/*
 * Lists the refunds of one delivery, one pressable row per kind of refund that has an amount. A
 * fixed table gives the kinds, their headings and their order; the amounts come from the order's
 * financial summary. Pressing a row opens the wallet page.
 */
import type { Order } from 'kad-contracts/orders';
import { safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { TransactionType } from '../../../customer/payments/constants';
import { WalletIcon } from '../../../icons/profileIcons';
import { getMonetaryValue } from '../../../text/money';
import { StyledText } from '../../../ui/text/StyledText';
import { OrderInfoSection } from '../ui/OrderInfoSection';

/**
 * Rows appear on the page in this order. Each kind is both the key looked up in the refunds and
 * the React key, so it must stay unique; "as const" keeps the kinds as literal types, which lets
 * them index the refunds.
 */
const REFUNDS = [
  { kind: 'deliveryTotalRefund', testID: 'total-change-cta', header: 'Delivery total change' },
  { kind: 'driverTipRefund', testID: 'refund-tip-cta', header: 'Driver tip refund' },
  { kind: 'orderAmendmentRefund', testID: 'refund-ammended-cta', header: 'Order amendment refund' },
  { kind: 'deliveryCancelledRefund', testID: 'refund-cancelled-cta', header: 'Delivery cancelled' },
  { kind: 'deliveryFailureRefund', testID: 'refund-failed-cta', header: 'Delivery failure refund' },
] as const;

const openWallet = () =>
  safeNavigate('kad-module-rushko-WalletBalance', { expandedWallet: TransactionType.TRANSACTIONS });

/** What this delivery has paid back into the wallet. */
export function RefundSections({ order }: { order: Order }) {
  const refunds = order.financialSummary?.refunds ?? {};
  // A missing amount and an amount of 0 are both falsy and give no row. With only driverTipRefund
  // set, one row is drawn; without any refunds the list is empty and nothing appears.
  return REFUNDS.filter(({ kind }) => refunds[kind]).map(({ kind, testID, header }) => {
    const amount = getMonetaryValue(refunds[kind], refunds.priceFactor);
    return (
      <OrderInfoSection
        key={kind}
        testID={testID}
        headerText={header}
        bodyText={`${amount} credited to your wallet`}
        hintBodyComponent={
          kind === 'deliveryTotalRefund' && (
            <StyledText fontSize={12} fontWeight="400" fontColor={theme.colors.greyLight} marginTop={4}>
              {`Your delivery total decreased by ${amount} because some items were not available during picking.`}
            </StyledText>
          )
        }
        leftIcon={<WalletIcon />}
        hasVerticalPadding
        showButtonBackground
        buttonBackgroundColor={theme.colors.brindleLight}
        onPress={openWallet}
      />
    );
  });
}
