import { generateTestId, safeNavigate } from 'kad-engine';
import { Button, CustomText, TextInput, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { BarcodeIcon } from '../../../icons/searchIcons';
import { stripNonDigits } from '../../../text/typedNumbers';
import { Footer } from '../../../ui/Footer';
import { HeaderWithHeading } from '../../../ui/HeaderWithHeading';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { StyledKeyboardContainer } from '../../../ui/StyledScreenContainer';
import { QuestionIcon } from '../icons';
import { text } from '../textStyles';
import { BILLERS } from './samples';

const { colors } = theme;

const SHORTEST_REFERENCE = 16;

/** Asks for the reference number of a bill's account. */
export function BillPayments() {
  const [referenceNumber, setReferenceNumber] = useState('');
  return (
    <StyledKeyboardContainer behavior="height">
      <ScreenContainer
        screenShowsAppBottomNav
        topColour={colors.charcoalbase}
        renderHeaderComponent={() => <HeaderWithHeading heading="BILL PAYMENTS" />}
      >
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.content}>
          <FindMyAccountSection
            referenceNumber={referenceNumber}
            onChange={(typed) => setReferenceNumber(stripNonDigits(typed))}
          />
          <BillsWeSupportSection />
        </ScrollView>
        <Footer>
          <Button
            variant="primary"
            title="Continue"
            testID={generateTestId('pay-a-bill-continue-btn')}
            disabled={referenceNumber.length < SHORTEST_REFERENCE}
            onPress={() => safeNavigate('kad-module-rushko-PayAccount', { referenceNumber })}
          />
        </Footer>
      </ScreenContainer>
    </StyledKeyboardContainer>
  );
}

/** The help link and the scan icon have no action yet. */
function FindMyAccountSection({
  referenceNumber,
  onChange,
}: {
  referenceNumber: string;
  onChange(text: string): void;
}) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <CustomText
          value="Find my account"
          accessibilityRole="header"
          testID={generateTestId('find-my-account-txt')}
          style={[text.bold, text.large]}
        />
        <TouchableOpacity accessibilityRole="button" style={styles.link}>
          <TouchRoom />
          <QuestionIcon size={16} color={colors.brindleDark} />
          <CustomText
            value="How does this work?"
            testID={generateTestId('how-does-this-work-txt')}
            style={[text.semiBold, text.small, styles.linkText]}
          />
        </TouchableOpacity>
      </View>
      <TextInput
        placeholder="Enter reference number"
        keyboardType="numeric"
        width="100%"
        textAlign="left"
        paddingLeft={16}
        hideValidation
        textInputValue={referenceNumber}
        handleOnChange={onChange}
        rightComponent={
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="Scan" style={styles.scan}>
            <BarcodeIcon />
          </TouchableOpacity>
        }
      />
    </View>
  );
}

function BillsWeSupportSection() {
  return (
    <View style={styles.section}>
      <View testID={generateTestId('bills-we-support-container')} style={[styles.header, styles.inset]}>
        <CustomText value="Bills we support" accessibilityRole="header" style={[text.bold, text.large]} />
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => safeNavigate('kad-module-rushko-BillsList', { bills: BILLERS })}
        >
          <TouchRoom />
          <CustomText value="View All" style={[text.bold, styles.linkText]} />
        </TouchableOpacity>
      </View>
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.strip, styles.inset]}
      >
        {BILLERS.map(({ id, title, placeholderColor }) => (
          <View key={id} style={styles.biller}>
            <View style={[styles.logo, placeholderColor ? { backgroundColor: placeholderColor } : styles.blankLogo]} />
            <CustomText value={title} numberOfLines={2} style={[text.semiBold, text.small, text.centred]} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.skyLight },
  content: { gap: 24, paddingVertical: theme.margin },
  card: {
    gap: 16,
    marginHorizontal: theme.margin,
    padding: theme.margin,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.white,
  },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { color: colors.brindleDark },
  scan: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  section: { gap: 12 },
  inset: { paddingHorizontal: theme.margin },
  strip: { gap: 8 },
  biller: { width: 80, gap: 4 },
  logo: { width: 80, height: 80, borderRadius: theme.borderRadius },
  blankLogo: { borderWidth: 1, borderColor: colors.skyDark, backgroundColor: colors.white },
});
