/*
 * Asks for the card's CVV and for agreement to the terms, and says in words what will be charged
 * and when. Both answers are kept in local state and reach the owner as a single flag, through
 * `setPrimaryActionDisabled`. The billing text is built from the amount, the payment day and, for
 * a promo code that ends, the later price. To start afresh for another card, the owner has to
 * remount the form.
 */
import { generateTestId, getCvvErrorMessage, getExpectedCvvLength, safeNavigate } from 'kad-engine';
import { Fonts, TextInput, theme } from 'kad-ui-library';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { KS_PLUS_MONTHLY_AMOUNT } from '../../constants';
import { getNumberWithOrdinal } from '../../format/dates';
import { formatRandAmount, type ZarAmount } from '../../format/money';
import { CheckBox } from '../../icons/CheckBox';
import { Bold, RichText } from '../../ui/RichText';
import type { CreditCardType } from '../bankCards';
import type { LaterPrice } from './planPrices';

interface CvvAndTermsProps {
  /** A day with its suffix. Without it the first payment is today's. */
  nextBillingDate?: string;
  /**
   * Falls back to the plan's standard monthly amount.
   */
  billingAmount?: ZarAmount;
  /**
   * Present when the price changes after a number of payments.
   */
  laterPrice?: LaterPrice;
  selectedCard?: ReactNode;
  cardType?: CreditCardType;
  /**
   * The effect depends on this function, so it should keep its identity between renders, as a
   * state setter does.
   */
  setPrimaryActionDisabled: (isDisabled: boolean) => void;
}

/** The CVV only enables the owner's button. It never leaves this form. */
export function KudoSavingsPlusCVVTsAndCs(props: CvvAndTermsProps) {
  const { nextBillingDate, billingAmount, laterPrice, cardType = '', setPrimaryActionDisabled } = props;
  const [cvvNumber, setCvvNumber] = useState<string>();
  const [hasAgreed, setHasAgreed] = useState(false);
  const length = getExpectedCvvLength(cardType);
  // `undefined` means nothing has been typed yet, so no error shows at first. A field that was
  // filled and then cleared holds an empty string, counts as touched and does show the error.
  const isTouched = cvvNumber !== undefined;
  // The numeric keyboard does not keep pasted letters out, hence the digit check. Where three
  // digits are expected, `123` passes, while `12` and `12a` do not.
  const isValid = cvvNumber?.length === length && /^\d+$/.test(cvvNumber);

  const isReady = isValid && hasAgreed;
  // A layout effect runs before the screen is painted, so the owner's button is not seen enabled
  // for a form that isn't ready. It also runs on mount, which disables the button again for a
  // newly chosen card.
  useLayoutEffect(() => setPrimaryActionDisabled(!isReady), [isReady, setPrimaryActionDisabled]);

  // Continues the sentence after the amount. On the 5th, without a billing date, it reads "today
  // and on the 5th of each following month".
  const when = nextBillingDate
    ? `on the ${nextBillingDate}`
    : `today and on the ${getNumberWithOrdinal(new Date().getDate())}`;
  // A promo code of three months has `fromPayment` 4, which adds the usual price "from the 4th
  // payment on".
  const later = laterPrice
    ? `, but ${formatRandAmount(laterPrice.price, true)} from the ${getNumberWithOrdinal(laterPrice.fromPayment)} payment on`
    : '';
  // The words beside the check box toggle it as well, but are not a control of their own to a
  // screen reader, since the box already has a label. The link is a separate target, so opening
  // the terms does not change the agreement.
  return (
    <View>
      {props.selectedCard}
      <TextInput
        label="Enter CVV Number"
        textInputValue={cvvNumber ?? ''}
        handleOnChange={setCvvNumber}
        isTouched={isTouched}
        isValidated={isValid}
        error={isTouched && !isValid ? getCvvErrorMessage(cardType) : undefined}
        maxLength={length}
        keyboardType="numeric"
        autoComplete="off"
        importantForAutofill="no"
        autoCorrect={false}
        width="100%"
        marginBottom={4}
        textAlign="left"
        paddingLeft={16}
        testID={generateTestId('lastn-txt')}
      />
      <View style={styles.terms}>
        <CheckBox
          isChecked={hasAgreed}
          setIsChecked={setHasAgreed}
          accessibilityLabel="I agree to the terms"
          testID={generateTestId('termsAndConditions-chkbx')}
        />
        <Pressable accessible={false} tabIndex={-1} onPress={() => setHasAgreed(!hasAgreed)} style={styles.agreement}>
          <RichText>{'I agree to the '}</RichText>
        </Pressable>
        <Pressable role="link" onPress={() => safeNavigate('module-kudo-savings-TermsConditions')} style={styles.link}>
          <RichText style={styles.linkText}>Terms and Conditions</RichText>
        </Pressable>
      </View>
      <RichText style={styles.billing} testID={generateTestId('per-month-txt')}>
        You’ll be billed<Bold>{` ${formatRandAmount(billingAmount ?? KS_PLUS_MONTHLY_AMOUNT, true)} `}</Bold>
        {`${when} of each following month${later}. You authorise us to charge your card every month automatically.\n\n`}
        Update your payment date or stop your plan at any time.
      </RichText>
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { flexDirection: 'row', alignItems: 'center', paddingLeft: 4 },
  agreement: { paddingVertical: 12, paddingLeft: 12 },
  link: { minHeight: 44, flexShrink: 1, justifyContent: 'center' },
  linkText: { fontFamily: Fonts.OpenSansBold700, color: theme.colors.brindleDark },
  billing: { marginHorizontal: 4, fontSize: 12, lineHeight: 16, color: theme.colors.greyLight },
});
