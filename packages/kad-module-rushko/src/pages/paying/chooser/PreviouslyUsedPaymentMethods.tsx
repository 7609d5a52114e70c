import type { PaymentMethod } from 'kad-contracts/payments';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isPaymentMethodSelected } from '../../../customer/payments/rules/methods';
import { type CvvEntry, PaymentMethodItem } from './PaymentMethodItem';
import { SectionHeading } from './SectionHeading';

const FOLDED_ROWS = 2;

interface PreviouslyUsedPaymentMethodsProps extends CvvEntry {
  paymentMethods: PaymentMethod[];
  selectedPaymentMethod?: PaymentMethod | null;
  onSelectedPaymentMethod(method: PaymentMethod): void;
}

export function PreviouslyUsedPaymentMethods({
  paymentMethods,
  selectedPaymentMethod,
  onSelectedPaymentMethod,
  ...cvvEntry
}: PreviouslyUsedPaymentMethodsProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (paymentMethods.length === 0) return null;

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionHeading value="Previously used" />
        {paymentMethods.length > FOLDED_ROWS && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExpanded}
            testID="toggle-view-more-less-cta"
            onPress={() => setIsExpanded(!isExpanded)}
          >
            <TouchRoom />
            <CustomText value={isExpanded ? 'View Less' : 'View More'} style={styles.toggle} />
          </TouchableOpacity>
        )}
      </View>
      {paymentMethods.slice(0, isExpanded ? undefined : FOLDED_ROWS).map((method, position) => (
        <PaymentMethodItem
          key={method.type + (method.options?.token ?? position)}
          paymentMethod={method}
          isSelected={isPaymentMethodSelected(method, selectedPaymentMethod)}
          onPress={() => onSelectedPaymentMethod(method)}
          {...cvvEntry}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  toggle: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: theme.colors.brindleDark },
});
