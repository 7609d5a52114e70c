/*
 * Brings together what the payment screen needs: saved cards, the current plan, a promo code and
 * the payment itself. `planPrices` turns the plan's amount and the promo code into the prices that
 * the form shows. Paying combines the user's ID, the chosen card's token and the promo code's ID.
 * The dialogs for cards and promo codes are siblings of the form, each driven by its own state.
 */
import { CouldNotLoad, type ScreenProps } from 'kad-engine';
import { useState } from 'react';
import { FeatureFlags } from '../../constants';
import { useCustomerFlag } from '../../profile';
import { AddPromoCodeModal } from '../../promo-codes/AddPromoCodeModal';
import { getPromoDiscountInfo } from '../../promo-codes/coupons';
import { PromoCodeAppliedModal, PromoCodeAvailableModal, PromoCodeErrorModal } from '../../promo-codes/modals';
import { billingInformationFor } from '../api';
import { AddCardModal } from '../cards/AddCardModal';
import { usePaymentsCards } from '../cards/usePaymentsCards';
import { useKsPlusSubscriptionStatus } from '../useSubscriptionStatus';
import { FormPage } from './FormPage';
import { KudoSavingsPlusSignUpPayment } from './KudoSavingsPlusSignUpPayment';
import { planPrices } from './planPrices';
import { usePaymentPromo } from './usePaymentPromo';
import { usePayNow } from './usePayNow';

/** Joins the plan, or reactivates a cancelled one. */
export function Payment({ route }: ScreenProps<'module-kudo-savings-Payment'>) {
  const isAmexEnabled = useCustomerFlag(FeatureFlags.EnableAmex);
  const { subscription } = useKsPlusSubscriptionStatus();
  const { data: saved, failure, reload } = usePaymentsCards();
  // A code from the route is trimmed, and a missing one becomes an empty string. What remains in
  // `promoViews` is the props of the four promo code dialogs.
  const { promo, onAddPromoCode, ...promoViews } = usePaymentPromo(route.params?.promoCode?.trim() ?? '');
  const payNow = usePayNow();
  const [isAddingCard, setIsAddingCard] = useState(false);

  // The error appears only while there are no cards to show, so a failed reload does not take away
  // a form already in use. Before the first answer the page has just its heading. The card dialog
  // waits for `saved` too, as it needs the user's ID.
  return (
    <FormPage heading="KUDO SAVINGS PLUS">
      {!saved && failure && <CouldNotLoad onRetry={reload} />}
      {saved && (
        <KudoSavingsPlusSignUpPayment
          {...planPrices(subscription?.subscriptionItems?.[0]?.amount, promo)}
          cards={saved.cards}
          isAmexEnabled={isAmexEnabled}
          isPromoApplied={promo !== null}
          promoDiscountInfo={getPromoDiscountInfo(promo)}
          onAddPromoCode={onAddPromoCode}
          payNow={(cardToken) => payNow(billingInformationFor(saved.userId, cardToken), promo?.id)}
          addCard={() => setIsAddingCard(true)}
        />
      )}
      {saved && (
        <AddCardModal
          visible={isAddingCard}
          userId={saved.userId}
          earlierCards={saved.cards}
          isAmexEnabled={isAmexEnabled}
          onClose={() => {
            // Closing doesn't tell whether a card was added, so the list is loaded again each
            // time.
            setIsAddingCard(false);
            reload();
          }}
        />
      )}
      <AddPromoCodeModal {...promoViews.sheet} />
      <PromoCodeAppliedModal {...promoViews.appliedModal} />
      <PromoCodeAvailableModal {...promoViews.availableModal} />
      <PromoCodeErrorModal {...promoViews.errorModal} />
    </FormPage>
  );
}
