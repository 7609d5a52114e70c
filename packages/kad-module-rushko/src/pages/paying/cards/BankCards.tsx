import type { PaymentCard } from 'kad-contracts/payments';
import { useSendOnce, withLoader } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import { Fragment, useState } from 'react';
import { PaymentType } from '../../../customer/payments/constants';
import { checkIfPaymentCardExpired } from '../../../customer/payments/rules/cards';
import { getCardType } from '../../../customer/payments/rules/cardType';
import { isCvvComplete } from '../../../customer/payments/rules/cvv';
import { AvailableMethodsCard } from '../../../customer/payments/ui/AvailableMethodsCard';
import { PaymentMethodsEmptyMessage } from '../../../customer/payments/ui/PaymentMethodsEmptyMessage';
import { PageBody } from '../../../customer/payments/ui/PaymentPage';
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
  const { paymentType, retryPayment, cardToken, pay } = params;
  const isLinking = paymentType === PaymentType.KSPlusSubscription;
  const [cvv, setCvv] = useState('');
  const cardType = getCardType(selectedCard?.maskedCardNumber);
  const { send: payOnce } = useSendOnce((_attempt, card: PaymentCard) => withLoader(async () => pay?.(card, cvv)));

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
      {pay && (
        <Button
          variant="ecommerce"
          title="Make Payment"
          testID="make-payment-btn"
          disabled={!isCvvComplete(cvv, cardType)}
          onPress={() => selectedCard && payOnce(selectedCard)}
        />
      )}
      {!cardToken && <Button variant="primary" negative={!!pay} title="Add Card" onPress={actions.onAddCardPressed} />}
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

const PALE_TEAL = `${theme.colors.brindleLight}80`;
