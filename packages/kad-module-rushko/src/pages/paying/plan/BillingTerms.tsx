import { getDayWithOrdinal, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { Pressable, StyleSheet, View } from 'react-native';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { BoldMarkdownStyledText } from '../../../ui/text/BoldMarkdownStyledText';

const { colors } = theme;

interface BillingTermsProps {
  nextBillingAt?: string;
  hasAgreed: boolean;
  onAgree(hasAgreed: boolean): void;
}

export function BillingTerms({ nextBillingAt, hasAgreed, onAgree }: BillingTermsProps) {
  const openTerms = () =>
    safeNavigate('module-profile-MarkdownCategories', {
      categoryPath: 'legal-terms-and-conditions-linking-of-kudo-savings-card',
    });
  const billingDay = nextBillingAt
    ? `on the ${getDayWithOrdinal(nextBillingAt)} of each following month`
    : 'every month';
  return (
    <View style={styles.terms}>
      <BoldMarkdownStyledText
        text={`You’ll be billed *R99.00* ${billingDay}. You authorise us to charge your card every month automatically.`}
        style={styles.smallPrint}
      />
      <CustomText value="Change your payment date or stop your plan at any time." style={styles.smallPrint} />
      <View style={styles.row}>
        <Pressable
          role="checkbox"
          aria-label="I agree to the Terms & Conditions"
          aria-checked={hasAgreed}
          onPress={() => onAgree(!hasAgreed)}
          style={[styles.row, styles.agreement]}
        >
          <TouchRoom />
          <RadioButton size={24} isChecked={hasAgreed} />
          <CustomText value="I agree to the" fontSize={14} fontColor={colors.charcoalbase} />
        </Pressable>
        <Pressable role="link" onPress={openTerms}>
          <TouchRoom />
          <CustomText value=" Terms & Conditions" style={styles.link} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  smallPrint: { fontSize: 12, lineHeight: 17, textAlign: 'left', color: colors.greyLight },
  row: { flexDirection: 'row', alignItems: 'center' },
  agreement: { gap: 8, paddingVertical: 4 },
  link: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.brindleTeal },
});
