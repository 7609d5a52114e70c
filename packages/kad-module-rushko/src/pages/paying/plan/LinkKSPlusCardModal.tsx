import type { PaymentCard } from 'kad-contracts/payments';
import { ask, formatDayMonthYear, useSendOnce, useStoreState, withLoader } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { handleDeleteCard } from '../../../customer/payments/methods';
import { checkIfPaymentCardExpired } from '../../../customer/payments/rules/cards';
import { KudoSavingsPlusBadgeImage } from '../../../icons/KudoSavingsPlusBadgeImage';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { PaymentCardComponent } from '../cards/PaymentCardComponent';
import { BillingTerms } from './BillingTerms';
import { LinkCardHeader } from './LinkCardHeader';
import { linkCard } from './linkCard';

interface LinkKSPlusCardModalProps {
  visible: boolean;
  /** All but the one that pays for the membership. */
  paymentCards: PaymentCard[];
  /** In link mode the card to link; otherwise the membership's, which the customer wants to remove. */
  currentCard: PaymentCard;
  isLinkMode: boolean;
  isCardAdded: boolean;
  setVisible(visible: boolean): void;
  onAddCardPressed(): void;
  onCardsChanged(): void;
}

export function LinkKSPlusCardModal(props: LinkKSPlusCardModalProps) {
  const { paymentCards, currentCard, isLinkMode, isCardAdded, setVisible } = props;
  const nextBillingAt = useStoreState(
    ({ auth }) => auth.userProfile.kudoSavingsPlus?.subscriptions?.[0]?.nextBillingAt,
  );
  const [hasAgreed, setHasAgreed] = useState(false);
  const [pressedToken, setPressedToken] = useState<string>();

  const hasCards = paymentCards.length > 0;
  const addedCard = isCardAdded && paymentCards.length === 1 ? paymentCards[0] : undefined;
  const card = isLinkMode ? currentCard : (addedCard ?? paymentCards.find(({ token }) => token === pressedToken));
  const hide = () => setVisible(false);

  const { send: link } = useSendOnce(async () => {
    if (!card) return;
    hide();
    await withLoader(() => linkCard(card.token));
    setHasAgreed(false);
    setPressedToken(undefined);
  });

  const { send: deleteCard } = useSendOnce(async () => {
    await handleDeleteCard(currentCard.token);
    props.onCardsChanged();
  });

  const warnOfRemoval = () => {
    hide();
    ask({
      header: (
        <View style={styles.badge}>
          <KudoSavingsPlusBadgeImage size={54} />
        </View>
      ),
      title: 'You will miss out on unlimited FREE deliveries',
      message: `By removing this card your Kudo Savings Plus subscription will be stopped on ${formatDayMonthYear(nextBillingAt)}.\nWould you like to continue?`,
      primary: ['Delete Card', deleteCard],
      secondary: ['Go Back', () => setVisible(true)],
    });
  };

  const buttons = hasCards
    ? {
        primaryButtonText: 'Link New Card',
        primaryButtonDisabled: !hasAgreed || !card || checkIfPaymentCardExpired(card),
        primaryButtonOnSelected: link,
        secondaryButtonText: isLinkMode ? 'Go Back' : 'Close',
        secondaryButtonOnSelected: hide,
      }
    : {
        primaryButtonText: 'Add New Card',
        primaryButtonOnSelected: props.onAddCardPressed,
        secondaryButtonText: 'Delete My Card',
        secondaryButtonOnSelected: warnOfRemoval,
      };
  const introduction = hasCards
    ? 'Please link a new card to keep your Kudo Savings Plus subscription active'
    : 'There are no other cards linked to your profile. Please add a new card and link it to Kudo Savings Plus to keep your subscription active.';

  return (
    <GenericModal
      {...buttons}
      {...(isCardAdded && { secondaryButtonOnSelected: undefined })}
      visible={props.visible}
      maxHeight={0.94}
      showDragToCloseIndicator={false}
      label="Link New Card"
      renderModalHeader={() => <LinkCardHeader onClose={hide} />}
      onCloseButtonPress={hide}
    >
      <ScrollView contentContainerStyle={styles.list}>
        {!isCardAdded && !isLinkMode && <CustomText value={introduction} style={styles.introduction} />}
        {!isLinkMode &&
          paymentCards.map((each) => (
            <PaymentCardComponent
              key={each.token}
              paymentCard={each}
              isChoice
              isSelected={each === card}
              disabled={checkIfPaymentCardExpired(each)}
              onPaymentCardSelected={({ token }) => setPressedToken(token)}
            />
          ))}
      </ScrollView>
      {hasCards && <BillingTerms nextBillingAt={nextBillingAt} hasAgreed={hasAgreed} onAgree={setHasAgreed} />}
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  introduction: { marginBottom: 8, fontSize: 14, lineHeight: 20, color: theme.colors.charcoalbase },
  badge: { alignItems: 'center', marginTop: 24 },
});
