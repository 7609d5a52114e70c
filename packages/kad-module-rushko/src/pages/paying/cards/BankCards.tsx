import type { PaymentCard } from 'kad-contracts/payments';
import { useSendOnce, withLoader } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import { Fragment, useState } from 'react';
import { selectOrderById } from '../../../customer/orders/selectors';
import { PaymentType } from '../../../customer/payments/constants';
import { checkIfPaymentCardExpired } from '../../../customer/payments/rules/cards';
import { getCardType } from '../../../customer/payments/rules/cardType';
import { isCvvComplete } from '../../../customer/payments/rules/cvv';
import { AvailableMethodsCard } from '../../../customer/payments/ui/AvailableMethodsCard';
import { PaymentMethodsEmptyMessage } from '../../../customer/payments/ui/PaymentMethodsEmptyMessage';
import { PageBody } from '../../../customer/payments/ui/PaymentPage';
import { deliveryState } from '../../../store';
import { completeAddressChangeWithCvv } from '../../orders/address/changeOrderAddress';
import { handleOrderOrAmendOrderPayment } from '../flow/payWithSavedCard';
import type { BankCardsParams } from '../screens';
import { CardCvvInput } from './CardCvvInput';
import { PaymentCardComponent } from './PaymentCardComponent';

interface BankCardsProps {
  params: BankCardsParams;
  paymentCards: PaymentCard[];
  /** The one with the tick. */
  selectedCard?: PaymentCard;
  ksPlusCard?: PaymentCard;
  onPaymentCardSelected(card: PaymentCard): void;
  onAddCardPressed(): void;
  onLinkCardPressed(): void;
}

/** The saved cards and what can be done with them. */
export function BankCards({ params, paymentCards, selectedCard, ksPlusCard, ...actions }: BankCardsProps) {
  const { paymentType, retryPayment, cardToken } = params;
  const isLinking = paymentType === PaymentType.KSPlusSubscription;
  const [cvv, setCvv] = useState('');
  const cardType = getCardType(selectedCard?.maskedCardNumber);
  const { send: pay } = useSendOnce((_attempt, card: PaymentCard) => withLoader(() => payWith(card, cvv, params)));

  const buttons = isLinking ? (
    <Button
      variant="primary"
      title="Link New Card"
      testID="make-payment-btn"
      disabled={!selectedCard || selectedCard === ksPlusCard || checkIfPaymentCardExpired(selectedCard)}
      onPress={actions.onLinkCardPressed}
    />
  ) : (
    <>
      {paymentType && (
        <Button
          variant="ecommerce"
          title="Make Payment"
          testID="make-payment-btn"
          disabled={!isCvvComplete(cvv, cardType)}
          onPress={() => selectedCard && pay(selectedCard)}
        />
      )}
      {!cardToken && (
        <Button variant="primary" negative={!!paymentType} title="Add Card" onPress={actions.onAddCardPressed} />
      )}
    </>
  );

  return (
    <PageBody buttons={buttons}>
      {!isLinking && <AvailableMethodsCard hideIcon heading="Accepted cards" backgroundColor={PALE_TEAL} />}
      {paymentCards.length === 0 && (
        <PaymentMethodsEmptyMessage title="No cards yet" body="Once you add a bank card, it will appear here." />
      )}
      {paymentCards.map((card) => (
        <Fragment key={card.token}>
          <PaymentCardComponent
            paymentCard={card}
            isSelected={card === selectedCard}
            isChoice={retryPayment || isLinking}
            isKsPlusPaymentMethodCard={card === ksPlusCard}
            onPaymentCardSelected={actions.onPaymentCardSelected}
          />
          {retryPayment && card === selectedCard && <CardCvvInput cardType={cardType} cvv={cvv} onChange={setCvv} />}
        </Fragment>
      ))}
    </PageBody>
  );
}

async function payWith(card: PaymentCard, cvv: string, params: BankCardsParams) {
  const { paymentType, orderId, addressChangeContext: move } = params;
  if (paymentType === PaymentType.AddressChange) {
    if (!move) return;
    return completeAddressChangeWithCvv(move.deliveryAddress, move.orderGroup, await move.transferDummyCarts(), cvv);
  }
  const order = selectOrderById(orderId)(deliveryState());
  const { sixtyMinCart, oneDayCart, productList, isSingleCart, checkoutServiceOption } = params;
  const carts = { sixtyMinCart, oneDayCart, productList, isSingleCart, checkoutServiceOption };
  await handleOrderOrAmendOrderPayment({ card, cvv, order, paymentType, carts });
}

const PALE_TEAL = `${theme.colors.brindleLight}80`;
