import { useIsFocused } from '@react-navigation/native';
import type { PaymentCard } from 'kad-contracts/payments';
import { type ScreenProps, safeNavigate, useStoreState, withLoader } from 'kad-engine';
import { useState } from 'react';
import { PaymentType } from '../../../customer/payments/constants';
import { loadPaymentCards } from '../../../customer/payments/methods';
import { cardsToShow, getCardToAutoSelect, isKsPlusPaymentMethodCard } from '../../../customer/payments/rules/cards';
import { PageTitle, PaymentMethodsErrorScreen, PaymentPage } from '../../../customer/payments/ui/PaymentPage';
import { useLoadUnderLoader } from '../../../customer/payments/ui/useLoadUnderLoader';
import { useUser } from '../../../session/selectors';
import { deliveryActions, useDelivery } from '../../../store';
import { LinkKSPlusCardModal } from '../plan/LinkKSPlusCardModal';
import { AddPaymentCardModal } from './AddPaymentCardModal';
import { BankCards } from './BankCards';
import { CardDetailsModal } from './CardDetailsModal';

/** The link sheet comes back after the add-card sheet that it has opened. */
type Sheet = 'details' | 'add' | 'link' | 'add to link' | 'link added card';

/** Manages the cards, takes the CVV for a changed order, or moves the membership's billing to another card. */
export function BankCardsScreen({ route, navigation }: ScreenProps<'kad-module-rushko-BankCards'>) {
  const params = route.params ?? {};
  const { paymentType, cardSelectionModeIsActive, retryPayment, cardToken } = params;
  const isLinking = paymentType === PaymentType.KSPlusSubscription;
  const hasCustomer = !!useUser();
  const isFocused = useIsFocused();
  const ksPlusToken = useStoreState(({ auth }) => auth.userProfile.kudoSavingsPlus?.paymentMethod?.token);
  const checkoutToken = useDelivery(({ cart }) => cart.selectedPaymentCard?.token);
  const [pressedToken, setPressedToken] = useState(cardToken);
  const [sheet, setSheet] = useState<Sheet>();

  // Each return to the screen enables the load, and so repeats it.
  const { data, reload } = useLoadUnderLoader(['cards', route.key], loadPaymentCards, hasCustomer && isFocused);
  const cards = cardsToShow(data ?? [], cardToken);
  const ksPlusCard = cards.find((card) => isKsPlusPaymentMethodCard(card, ksPlusToken));
  const currentCard = cards.find(({ token }) => token === pressedToken) ?? (isLinking ? ksPlusCard : undefined);

  const isChoosingForCheckout = cardSelectionModeIsActive && !retryPayment;
  const isChoosingHere = isLinking || (cardSelectionModeIsActive && retryPayment);
  const selectedCard = isChoosingHere
    ? currentCard
    : cards.find((card) => (isChoosingForCheckout ? card.token === checkoutToken : card.isDefault));

  const pressCard = (card: PaymentCard) => {
    setPressedToken(card.token);
    if (isChoosingHere) return;
    if (!isChoosingForCheckout) return setSheet('details');
    deliveryActions().cart.updateSelectedPaymentCard(card);
    navigation.goBack();
  };

  const endAdding = (isCardAdded: boolean) => {
    if (sheet === 'add to link') setSheet(isCardAdded ? 'link added card' : 'link');
    else setSheet(undefined);
    if (isCardAdded && params.previousPageName === 'OrderSummary') returnToCheckoutWithNewestCard();
    // Even when the sheet was only closed: a card whose answer was lost may have been saved.
    else reload();
  };

  const heading = isLinking ? 'MY KUDO SAVINGS PLUS' : 'MY PROFILE';
  const title = titleOf(paymentType);
  if (!hasCustomer) return <PaymentMethodsErrorScreen heading={heading} title={title} />;
  return (
    <PaymentPage heading={heading}>
      <PageTitle value={title} textAlign="center" />
      {data && (
        <BankCards
          params={params}
          paymentCards={cards}
          selectedCard={selectedCard}
          ksPlusCard={ksPlusCard}
          onPaymentCardSelected={pressCard}
          onAddCardPressed={() => setSheet('add')}
          onLinkCardPressed={() => setSheet('link')}
        />
      )}
      {currentCard && (
        <CardDetailsModal
          visible={isFocused && sheet === 'details'}
          card={currentCard}
          isKsPlusPaymentMethodCard={currentCard === ksPlusCard}
          setVisible={(visible) => setSheet(visible ? 'details' : undefined)}
          onCardsChanged={reload}
          onRemoveKsPlusCard={() => setSheet('link')}
        />
      )}
      {currentCard && (
        <LinkKSPlusCardModal
          visible={isFocused && (sheet === 'link' || sheet === 'link added card')}
          paymentCards={cards.filter((card) => card !== ksPlusCard)}
          currentCard={currentCard}
          isLinkMode={isLinking}
          isCardAdded={sheet === 'link added card'}
          setVisible={(visible) => setSheet(visible ? 'link' : undefined)}
          onAddCardPressed={() => setSheet('add to link')}
          onCardsChanged={reload}
        />
      )}
      <AddPaymentCardModal visible={sheet === 'add' || sheet === 'add to link'} onCancelModal={endAdding} />
    </PaymentPage>
  );
}

function titleOf(paymentType?: PaymentType) {
  if (paymentType === PaymentType.KSPlusSubscription) return 'LINK NEW BANK CARD';
  return paymentType ? 'CHOOSE PAYMENT METHOD' : 'MY BANK CARDS';
}

async function returnToCheckoutWithNewestCard() {
  const card = getCardToAutoSelect((await withLoader(loadPaymentCards)).result ?? []);
  if (card) deliveryActions().cart.updateSelectedPaymentCard(card);
  safeNavigate('kad-module-rushko-OrderSummary');
}
