import { useStoreState } from 'kad-engine';
import { type TextInputHandle, theme } from 'kad-ui-library';
import type { Ref } from 'react';
import { TotalsToDisplay } from '../../../customer/orders/constants';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { FinancialSummarySection } from '../../orders/totals/FinancialSummarySection';
import { PaymentDetails } from '../payment-details/PaymentDetails';
import { needsPaymentMethod } from '../rules/paymentChoice';
import type { Checkout } from '../session/useCheckout';
import { DiscountCodeSection } from './DiscountCodeSection';
import { OrderSummaryPurseletSection } from './OrderSummaryPurseletSection';

const { colors } = theme;

interface BillSectionProps {
  checkout: Checkout;
  cvvField: Ref<TextInputHandle>;
  openDiscountModal: () => void;
  goToPaymentMethods: () => void;
}

/** Promo code, way of paying and the amounts. */
export function BillSection({ checkout, cvvField, openDiscountModal, goToPaymentMethods }: BillSectionProps) {
  const { session, visit, basket, tipTotal, purselet } = checkout;
  const hidesDiscountCodes = useStoreState(selectUserFeatureFlag(FeatureFlagKey.HideDiscountCodes));
  const totals = visit.quote?.totals;

  return (
    <>
      {!hidesDiscountCodes && (
        <DiscountCodeSection
          isDiscountCodeApplied={(totals?.appliedDiscountCodesTotal ?? 0) > 0}
          openDiscountModal={openDiscountModal}
        />
      )}
      {(totals ? needsPaymentMethod(totals, tipTotal) : tipTotal > 0) && (
        <>
          <Band />
          <PaymentDetails
            method={basket.selectedPaymentMethod}
            cvv={visit.cvv}
            setCvv={(cvv) => session.visit.set({ cvv })}
            cvvField={cvvField}
            goToPaymentMethods={goToPaymentMethods}
          />
        </>
      )}
      <OrderSummaryPurseletSection
        purseletBalance={purselet.purseletBalance}
        payWithPurselet={purselet.payWithPurselet}
      />
      <Band />
      <FinancialSummarySection
        summaryDescription="Payment Amount"
        totalsToDisplay={TotalsToDisplay.CartTotals}
        totals={totals}
        driverTipAmount={tipTotal}
        detailedDeliveryFees={visit.quote?.detailedDeliveryFees}
      />
    </>
  );
}

const Band = () => <HorizontalLineDivider height={8} color={colors.skyLight} />;
