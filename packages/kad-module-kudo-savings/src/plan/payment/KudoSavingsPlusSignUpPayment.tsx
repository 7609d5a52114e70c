/*
 * Lets a customer pay for the plan with a saved card, or add one first. The card in use is worked
 * out from the list on each render, and its token goes to `payNow`. The CVV form below the card
 * decides whether Pay Now is enabled, and the card itself opens the list to choose another.
 * Loading cards, paying and promo codes belong to the owner, which passes them in as props.
 */
import type { SavedCard } from 'kad-contracts/plan';
import { generateTestId } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ZarAmount } from '../../format/money';
import { KudoSavingsPlusIcon } from '../../icons/membership';
import { PromoCodeInstruction } from '../../promo-codes/PromoCodeInstruction';
import { RichText } from '../../ui/RichText';
import { RowTitle } from '../../ui/rowTexts';
import { getCreditCardType } from '../bankCards';
import { CreditCard } from '../cards/CreditCard';
import { PaymentMethod } from '../cards/PaymentMethod';
import { FormBody } from './FormPage';
import { KudoSavingsPlusCVVTsAndCs } from './KudoSavingsPlusCVVTsAndCs';
import { MonthlyFee } from './MonthlyFee';
import type { LaterPrice } from './planPrices';

interface SignUpPaymentProps {
  price: ZarAmount;
  /**
   * Absent when a promo code leaves the charge as it was.
   */
  discountedPrice?: ZarAmount;
  /**
   * The amount named in the billing text; it equals `price` when there is no discount.
   */
  billingAmount: ZarAmount;
  laterPrice?: LaterPrice;
  /**
   * The order matters: the first card is used until another is chosen.
   */
  cards: SavedCard[];
  isAmexEnabled: boolean;
  isPromoApplied: boolean;
  promoDiscountInfo?: string;
  /** Without it there is no promo code row. */
  onAddPromoCode?: () => void;
  payNow: (cardToken: string) => void;
  addCard: () => void;
}

export function KudoSavingsPlusSignUpPayment(props: SignUpPaymentProps) {
  const { cards, isAmexEnabled, onAddPromoCode } = props;
  // Holds a token and not a card, so a reloaded list supplies the card's current details.
  const [chosenToken, setChosenToken] = useState<string>();
  const [isChoosing, setIsChoosing] = useState(false);
  // Starts disabled, and is then set by the CVV form alone.
  const [isDisabled, setIsDisabled] = useState(true);
  // On a window lower than 700 the logo is left out, to leave its space to the form.
  const hasRoomForLogo = useWindowDimensions().height >= 700;
  // With cards A and B and B chosen, B is used. If a reload no longer has B, the choice falls back
  // to A. An empty list gives `undefined`, which hides Pay Now and the CVV form.
  const card = cards.find(({ token }) => token === chosenToken) ?? cards[0];

  // An added card comes first in the list, and is the one to be used.
  const addCard = () => {
    // The choice has to be cleared, or the earlier card would still be found in the new list and
    // win over the added one.
    setChosenToken(undefined);
    props.addCard();
  };

  // Beside Pay Now, adding a card is drawn as the secondary action. Without a card it is the sole
  // button, and the main one.
  const buttons = (
    <>
      {card && (
        <Button
          variant="primary"
          title="Pay Now"
          disabled={isDisabled}
          onPress={() => props.payNow(card.token)}
          testID={generateTestId('start-saving-btn')}
        />
      )}
      <Button
        variant="primary"
        negative={Boolean(card)}
        title="Add New Card"
        onPress={addCard}
        testID={generateTestId('add-card-btn')}
      />
    </>
  );

  // The key on the CVV form is the card's token, so choosing another card remounts it: the typed
  // CVV and the agreement are gone, and Pay Now is disabled until both are given again. Without
  // the key, a CVV typed for one card would count for the next. The list of cards stands outside
  // `FormBody`, so it does not scroll with the form.
  return (
    <>
      <FormBody footer={buttons}>
        {hasRoomForLogo && (
          <View style={styles.logo}>
            <KudoSavingsPlusIcon width={70} height={56} />
          </View>
        )}
        <MonthlyFee price={props.price} isDiscounted={props.isPromoApplied} discountedPrice={props.discountedPrice} />
        {onAddPromoCode && (
          <View style={styles.promoCode}>
            <PromoCodeInstruction
              isApplied={props.isPromoApplied}
              discountInfo={props.promoDiscountInfo}
              onPress={onAddPromoCode}
            />
          </View>
        )}
        {card ? (
          <>
            <RowTitle
              value="Your current payment method"
              style={styles.cardTitle}
              testID={generateTestId('current-payment-method-txt')}
            />
            <KudoSavingsPlusCVVTsAndCs
              key={card.token}
              selectedCard={
                <CreditCard
                  {...card}
                  variant="selectedPayment"
                  isAmexEnabled={isAmexEnabled}
                  onPress={() => setIsChoosing(true)}
                />
              }
              cardType={getCreditCardType(card.maskedCardNumber, isAmexEnabled)}
              billingAmount={props.billingAmount}
              laterPrice={props.laterPrice}
              setPrimaryActionDisabled={setIsDisabled}
            />
          </>
        ) : (
          <RichText style={styles.noCards}>Add your first payment method below.</RichText>
        )}
      </FormBody>
      <PaymentMethod
        showPaymentMethods={isChoosing}
        closePaymentMethods={() => setIsChoosing(false)}
        cards={cards}
        selectedCardToken={card?.token}
        selectDefaultCard={({ token }) => setChosenToken(token)}
        isAmexEnabled={isAmexEnabled}
      />
    </>
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center' },
  promoCode: { paddingVertical: 4, borderTopWidth: 1, borderBottomWidth: 1, borderColor: theme.colors.skyBase },
  cardTitle: { marginTop: 16, marginBottom: 8 },
  noCards: { marginTop: 48, fontSize: 16, textAlign: 'center' },
});
