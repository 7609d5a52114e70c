import type { PaymentCard } from 'kad-contracts/payments';
import {
  ask,
  getStore,
  loadPaidTier,
  showToast,
  ToastyType,
  useSendOnce,
  useWrite,
  wasNotDone,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { setDefaultPaymentCard } from '../../../customer/payments/api';
import { handleDeleteCard } from '../../../customer/payments/methods';
import {
  checkIfPaymentCardExpired,
  isKsPlusPaymentMethodCard as paysForPlan,
} from '../../../customer/payments/rules/cards';
import { KudoSavingsPlusBadgeImage } from '../../../icons/KudoSavingsPlusBadgeImage';
import { PaymentCardTick } from '../../../icons/signs';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';

const { colors } = theme;

const UNKNOWN_PLAN =
  'We couldn’t check whether this card pays for Kudo Savings Plus. If it does, your plan will be stopped.';

interface CardDetailsModalProps {
  visible: boolean;
  card: PaymentCard;
  isKsPlusPaymentMethodCard: boolean;
  setVisible(visible: boolean): void;
  /** The list is out of date. */
  onCardsChanged(): void;
  /** The card that pays for the membership needs a successor first. */
  onRemoveKsPlusCard(): void;
}

export function CardDetailsModal(props: CardDetailsModalProps) {
  const { card, isKsPlusPaymentMethodCard, setVisible, onCardsChanged } = props;

  const { send: setAsDefault } = useWrite(() => withLoader(() => setDefaultPaymentCard(card.token)), {
    done() {
      setVisible(false);
      onCardsChanged();
    },
    failed(failure) {
      const message = writeFailureText(failure, 'Your Default Card could not be set');
      showToast({ type: ToastyType.Error, message, hasDismissButton: true });
      if (!wasNotDone(failure)) onCardsChanged();
    },
  });

  // Without its card the plan ends at the next renewal, so the customer must not delete that card unawares.
  const { send: remove } = useSendOnce(async ({ step }) => {
    const plan = () => getStore()?.getState().auth.userProfile.kudoSavingsPlus;
    if (!plan()) await step(withLoader(() => loadPaidTier.ifMissing()));
    if (paysForPlan(card, plan()?.paymentMethod?.token)) return props.onRemoveKsPlusCard();
    setVisible(false);
    ask({
      title: 'Are you sure you want to delete this card?',
      ...(plan() ? { bodyContent: <StyledDivider /> } : { message: UNKNOWN_PLAN }),
      primary: ['Delete This Card', () => handleDeleteCard(card.token).then(onCardsChanged)],
      secondary: ['Cancel', () => setVisible(true)],
    });
  });

  return (
    <GenericModal
      visible={props.visible}
      heading="Card Details"
      onCloseButtonPress={() => setVisible(false)}
      primaryButtonText="Set as Default"
      primaryButtonDisabled={card.isDefault || checkIfPaymentCardExpired(card)}
      primaryButtonOnSelected={setAsDefault}
      secondaryButtonText="Remove Card"
      secondaryButtonOnSelected={() => remove()}
    >
      <StyledDivider />
      <ScrollView contentContainerStyle={styles.details}>
        {card.isDefault && <Note icon={<PaymentCardTick />} text="This is your default card" />}
        {!!card.cardholderName && <Field label="Name On Card" value={card.cardholderName} />}
        <Field label="Card Number" value={card.maskedCardNumber} />
        <Field label="Expiry Date" value={`${card.expiryMonth ?? ''}/${card.expiryYear ?? ''}`} />
        {isKsPlusPaymentMethodCard && (
          <Note
            icon={<KudoSavingsPlusBadgeImage size={24} />}
            text="This card is linked to your Kudo Savings Plus Subscription"
          />
        )}
      </ScrollView>
    </GenericModal>
  );
}

function Note({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <View style={styles.note}>
      {icon}
      <CustomText value={text} style={styles.noteText} />
    </View>
  );
}

function Field({ label, value }: { label: string; value?: string }) {
  return (
    <View accessible style={styles.field}>
      <CustomText value={label} fontSize={12} fontColor={colors.greyLight} />
      <CustomText value={value} style={styles.value} />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  noteText: { flex: 1, fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.charcoalbase },
  field: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLight,
  },
  value: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 16, color: colors.charcoalbase },
});
