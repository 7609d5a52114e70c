import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardIcons, PaymentMethodType } from '../../../customer/payments/constants';
import { isPaymentMethodEnabled } from '../../../customer/payments/rules/methods';
import { AvailableMethodsCard } from '../../../customer/payments/ui/AvailableMethodsCard';
import { CardSvgIcon } from '../../../customer/payments/ui/CardSvgIcon';
import { GenericTouchableCard } from '../../../customer/payments/ui/GenericTouchableCard';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { AddPaymentCardModal } from '../cards/AddPaymentCardModal';
import { SectionHeading } from './SectionHeading';

interface AvailablePaymentMethodsProps {
  enabledPaymentMethods?: { type: string }[];
  /** The sheet for a new card has closed. Without a confirmation a card may still have been saved. */
  onAddingEnded(isCardAdded: boolean): void;
  onPressedCapitecPay(): void;
}

export function AvailablePaymentMethods(props: AvailablePaymentMethodsProps) {
  const { enabledPaymentMethods, onAddingEnded, onPressedCapitecPay } = props;
  const [isAddingCard, setIsAddingCard] = useState(false);
  return (
    <>
      <SectionHeading value="Available payment methods" />
      {isPaymentMethodEnabled(enabledPaymentMethods, PaymentMethodType.EcentricCard) && (
        <AvailableMethodsCard onPress={() => setIsAddingCard(true)} />
      )}
      {isPaymentMethodEnabled(enabledPaymentMethods, PaymentMethodType.StitchCapitecPay) && (
        <StitchCapitecPayCard onPress={onPressedCapitecPay} />
      )}
      <AddPaymentCardModal
        visible={isAddingCard}
        onCancelModal={(isCardAdded) => {
          setIsAddingCard(false);
          onAddingEnded(isCardAdded);
        }}
      />
    </>
  );
}

function StitchCapitecPayCard({ onPress }: { onPress(): void }) {
  return (
    <GenericTouchableCard isClickable onPress={onPress} testId="retry-with-capitec-pay-cta">
      <View style={styles.row}>
        <View aria-hidden>
          <CardSvgIcon icon={CardIcons.CapitecPay} width={30} height={30} />
        </View>
        <CustomText value="Capitec Pay" style={styles.name} />
        <ChevronRightIcon size={16} />
      </View>
    </GenericTouchableCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: theme.colors.charcoalbase },
});
