import type { OrderGroup } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { PromoIcon } from '../../checkout/icons';
import { FinancialSummarySection } from '../../checkout/totals/FinancialSummarySection';
import { getUsedPaymentMethodDisplayText } from '../../payments/rules/methods';
import { PaymentMethodTypeIcon } from '../../payments/ui/PaymentCardIcon';
import { serviceOptionId } from '../../slots/constants';
import { StyledDivider } from '../../ui/dividers';
import { TotalsToDisplay } from '../constants';
import { getOrderByServiceOptionId } from '../rules/groups';
import { OrderInfoSection } from '../ui/OrderInfoSection';

const { SixtyMinute, OneDay } = serviceOptionId;

/** What was paid, and with what. */
export function OrderPayment({ orderGroup }: { orderGroup: OrderGroup }) {
  const { totals, latestPaymentMethod, financialSummaryPayments } = orderGroup;
  const feeOf = (option: serviceOptionId) => getOrderByServiceOptionId(orderGroup, option)?.total?.deliveryFee ?? 0;
  const { type, identifier, displayIdentifier } = latestPaymentMethod?.method ?? {};
  const method = type && { type, options: { token: identifier ?? '', maskedCardNumber: displayIdentifier ?? '' } };

  return (
    <>
      {!!totals?.appliedDiscountCodesTotal && (
        <>
          <OrderInfoSection headerText="Promo code" bodyText="Applied" leftIcon={<PromoIcon />} hideRightIcon />
          <StyledDivider marginTop={theme.margin} />
        </>
      )}
      {latestPaymentMethod && (
        <>
          <OrderInfoSection
            headerText="Payment details"
            bodyText={getUsedPaymentMethodDisplayText(method)}
            leftIcon={<PaymentMethodTypeIcon paymentMethod={method} />}
            hideRightIcon
          />
          <StyledDivider marginTop={theme.margin} />
        </>
      )}
      <FinancialSummarySection
        summaryDescription="Payment Amount"
        totals={totals}
        totalsToDisplay={TotalsToDisplay.OrderTotals}
        detailedDeliveryFees={{ [SixtyMinute]: feeOf(SixtyMinute), [OneDay]: feeOf(OneDay) }}
        financialSummaryPayments={financialSummaryPayments}
      />
    </>
  );
}
