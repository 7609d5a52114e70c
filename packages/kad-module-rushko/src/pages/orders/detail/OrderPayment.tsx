/*
 * Shows how an order group was paid: a row for an applied promo code, a row for the latest payment
 * method, and the summary of totals. The first two depend on the data being there, while the
 * summary is drawn in any case. The delivery fees are looked up per service option from the
 * group's orders.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { TotalsToDisplay } from '../../../customer/orders/constants';
import { getOrderByServiceOptionId } from '../../../customer/orders/rules/groups';
import { getUsedPaymentMethodDisplayText } from '../../../customer/payments/rules/methods';
import { PaymentMethodTypeIcon } from '../../../customer/payments/ui/PaymentCardIcon';
import { PromoIcon } from '../../../icons/checkoutIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { StyledDivider } from '../../../ui/dividers';
import { FinancialSummarySection } from '../totals/FinancialSummarySection';
import { OrderInfoSection } from '../ui/OrderInfoSection';

const { SixtyMinute, OneDay } = serviceOptionId;

/** What was paid, and with what. */
export function OrderPayment({ orderGroup }: { orderGroup: OrderGroup }) {
  const { totals, latestPaymentMethod, financialSummaryPayments } = orderGroup;
  // Gives 0 when the group has no order for the option or that order has no fee, so the summary
  // receives a number for both options.
  const feeOf = (option: serviceOptionId) => getOrderByServiceOptionId(orderGroup, option)?.total?.deliveryFee ?? 0;
  const { type, identifier, displayIdentifier } = latestPaymentMethod?.method ?? {};
  // Without a type there is no method, and the text and icon helpers then receive undefined
  // although the row is still drawn. Missing identifiers become empty strings.
  const method = type && { type, options: { token: identifier ?? '', maskedCardNumber: displayIdentifier ?? '' } };

  // The double negation matters: a discount total of 0 would otherwise be rendered itself, and
  // React Native raises an error for a bare number outside a text element.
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
