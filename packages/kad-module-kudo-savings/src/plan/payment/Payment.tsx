import { type ScreenProps, showToast, type ToastyConfig, ToastyType } from 'kad-engine';
import { useState } from 'react';
import { FeatureFlags } from '../../constants';
import { useFeatureFlag } from '../../profile';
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
  const isAmexEnabled = useFeatureFlag(FeatureFlags.EnableAmex);
  const { subscription } = useKsPlusSubscriptionStatus();
  const { paymentCards, mongoUserId, isLoading, getUserKudoSavingsPaymentCards } = usePaymentsCards();
  const { promo, onAddPromoCode, ...promoViews } = usePaymentPromo(route.params?.promoCode?.trim() ?? '');
  const payNow = usePayNow();
  const [isAddingCard, setIsAddingCard] = useState(false);

  const endAddingCard = (toast?: ToastyConfig) => {
    setIsAddingCard(false);
    getUserKudoSavingsPaymentCards();
    if (toast) showToast(toast);
  };

  return (
    <FormPage heading="KUDO SAVINGS PLUS">
      {!isLoading && (
        <KudoSavingsPlusSignUpPayment
          {...planPrices(subscription?.subscriptionItems?.[0]?.amount, promo)}
          cards={paymentCards}
          isAmexEnabled={isAmexEnabled}
          isPromoApplied={promo !== null}
          promoDiscountInfo={getPromoDiscountInfo(promo)}
          onAddPromoCode={onAddPromoCode}
          payNow={(cardToken) => payNow(billingInformationFor(mongoUserId, cardToken), promo?.id)}
          addCard={() => setIsAddingCard(mongoUserId !== '')}
        />
      )}
      <AddCardModal
        visible={isAddingCard}
        mongoUserId={mongoUserId}
        isAmexEnabled={isAmexEnabled}
        onCancelModal={() => endAddingCard()}
        onAddCardSuccess={() => endAddingCard({ type: ToastyType.Success, message: 'Payment method added' })}
        onAddCardResult={(isAdded) =>
          endAddingCard({
            type: isAdded ? ToastyType.Success : ToastyType.Error,
            message: isAdded ? 'Your card was added successfully' : 'Failed to add card',
            hasDismissButton: true,
          })
        }
      />
      <AddPromoCodeModal {...promoViews.sheet} />
      <PromoCodeAppliedModal {...promoViews.appliedModal} />
      <PromoCodeAvailableModal {...promoViews.availableModal} />
      <PromoCodeErrorModal {...promoViews.errorModal} />
    </FormPage>
  );
}
