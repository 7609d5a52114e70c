import type { SavedCard } from 'kad-contracts/plan';
import { generateTestId } from 'kad-engine';
import { Button, ModalPresentationStyles, ScrollViewWithFooter } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KadModalCustom } from '../../ui/KadModalCustom';
import { RowTitle } from '../../ui/rowTexts';
import { CreditCard } from './CreditCard';

interface CardChoiceProps {
  cards: SavedCard[];
  selectedCardToken?: string;
  isAmexEnabled?: boolean;
  selectDefaultCard: (card: SavedCard) => void;
  closePaymentMethods: () => void;
}

/** The sheet in which the plan's card is chosen. */
export function PaymentMethod({ showPaymentMethods, ...choice }: CardChoiceProps & { showPaymentMethods: boolean }) {
  return (
    <KadModalCustom
      title="payment methods"
      isModalVisible={showPaymentMethods}
      handleCloseButton={choice.closePaymentMethods}
      modalPresentationStyle={ModalPresentationStyles.FormSheet}
    >
      <CardChoice key={String(showPaymentMethods)} {...choice} />
    </KadModalCustom>
  );
}

function CardChoice({
  cards,
  selectedCardToken,
  isAmexEnabled,
  selectDefaultCard,
  closePaymentMethods,
}: CardChoiceProps) {
  const [pendingToken, setPendingToken] = useState(selectedCardToken);

  const update = () => {
    const card = cards.find(({ token }) => token === pendingToken);
    if (card) selectDefaultCard(card);
    closePaymentMethods();
  };

  const buttons = (
    <>
      <Button
        variant="primary"
        title="Update Payment Method"
        disabled={pendingToken === selectedCardToken}
        onPress={update}
        testID={generateTestId('payment-method-update-btn')}
      />
      <Button
        variant="primary"
        negative
        title="Cancel"
        onPress={() => closePaymentMethods()}
        testID={generateTestId('payment-method-cancel-btn')}
      />
    </>
  );

  return (
    <ScrollViewWithFooter contentContainerStyle={styles.content} footer={buttons} footerStyle={styles.footer}>
      <RowTitle value="choose a card for this recurring payment" fontSize={14} textTransform="uppercase" />
      <View role="radiogroup">
        {cards.map((card) => (
          <CreditCard
            key={card.token}
            {...card}
            variant="selectedPayment"
            isChecked
            selectedCardToken={pendingToken}
            isAmexEnabled={isAmexEnabled}
            onPress={setPendingToken}
          />
        ))}
      </View>
    </ScrollViewWithFooter>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  footer: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8 },
});
