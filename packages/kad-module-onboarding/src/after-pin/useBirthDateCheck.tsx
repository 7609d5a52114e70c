/*
 * Checks the date of birth that a customer types, either on the phone or through the back end,
 * depending on a feature flag. A match is written to the onboarding slice, where useGate sees it
 * and moves on. The first mismatch only sets `hasFailed`; a further one opens a dialog that leads
 * to WhatsApp or to a help ticket. `startOver` clears the flag, so the count begins again.
 */
import {
  ask,
  FeatureFlags,
  handleOnboardingEventTracking,
  openExternalUrl,
  safeNavigate,
  useFeatureFlag,
  useSendOnce,
  useStoreState,
} from 'kad-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsEventTypes } from '../constants';
import { C4CTicketBody } from '../help-ticket/C4CTicketBody';
import { contactOf } from '../help-ticket/contactOf';
import { useHelpTicket } from '../help-ticket/useHelpTicket';
import { formatDOB, isSameDay } from '../identity/dateOfBirth';
import { useOnboarding, useOnboardingActions } from '../store';
import { DialogCross } from '../ui/DialogCross';
import { Bold, Paragraph } from '../ui/Paragraph';
import { useValidateDOB } from './useValidateDOB';

/** Compares a date of birth with the customer's own. The second wrong one in a row offers help. */
export function useBirthDateCheck() {
  const { uid, userProfile } = useStoreState((state) => state.auth);
  const callCentreNumber = useOnboarding(({ fixedValues }) => fixedValues.callCentreNumber);
  const { setCIAMValidation } = useOnboardingActions().onboarding;
  const [hasFailed, setHasFailed] = useState(false);
  const isCheckedByBackEnd = useFeatureFlag(FeatureFlags.EnableBFF);
  const validateDOB = useValidateDOB();
  const raiseTicket = useHelpTicket({
    text: (referenceNumber) => <C4CTicketBody referenceNumber={referenceNumber} />,
    buttonTitle: 'Got It!',
  });

  // Answers true or false, or undefined when the back end could not be asked. `retry` serves the
  // back-end path only, since the comparison on the phone makes no call that could fail.
  const isOwnDate = async (typed: string, retry: () => void) => {
    if (!isCheckedByBackEnd) return isSameDay(typed, userProfile.birthDate);
    const isMatching = await validateDOB(formatDOB(typed), retry);
    if (isMatching) handleOnboardingEventTracking(AnalyticsEventTypes.SUCCESSFUL_LOGIN, { uuid: uid });
    return isMatching;
  };

  const updateByWhatsApp = () => {
    // The link needs the international form without a plus sign, so a leading 0 gives way to 27: a
    // number that begins 082 goes out beginning 2782. A number without a leading 0 is left as it
    // is.
    openExternalUrl(`https://wa.me/${callCentreNumber.replace(/^0/, '27')}?text=Update+my+number`);
    safeNavigate('module-onboarding-WelcomeScreen');
  };

  const ticketOf = (typed: string) => ({
    ...contactOf(userProfile),
    subject: 'Rushko App Issue 2: Customer provided DOB birth does not match the DOB on record',
    content:
      "The Date of Birth provided by the customer doesn't match the DOB associated with the customer mobile number in their CIAM profile.",
    inputedData: { mobile: userProfile.mobileNumber, dateOfBirth: typed },
  });

  const offerHelp = (typed: string) =>
    ask({
      header: <DialogCross />,
      title: "Let's update your details",
      bodyContent: <UpdateDetails />,
      primary: ['Continue With WhatsApp', updateByWhatsApp],
      secondary: ['Log A Ticket With A Consultant', () => raiseTicket(ticketOf(typed))],
      dismissable: false,
    });

  const { send: check } = useSendOnce(async ({ retry }, typed: string) => {
    const isOwn = await isOwnDate(typed, retry);
    // This has to come before the tests below: undefined is falsy, so a failed call would
    // otherwise count as a wrong date.
    if (isOwn === undefined) return;
    // Stores the date on record, not the typed text, because useGate compares the stored date with
    // that same record.
    if (isOwn) setCIAMValidation(userProfile.birthDate);
    else if (hasFailed) offerHelp(typed);
    else setHasFailed(true);
  });

  return { check, hasFailed, startOver: () => setHasFailed(false) };
}

const UpdateDetails = () => (
  <View style={{ gap: 12, marginHorizontal: 16 }}>
    <Paragraph>
      We need to ensure we've got your latest mobile number. You can either update this via WhatsApp, or wait for a
      Rushko consultant to help you through it.
    </Paragraph>
    <Paragraph>
      <Bold>For WhatsApp</Bold>, you will need your KudoSavings card number and information about your recent shopping
      activity to successfully update your mobile number.
    </Paragraph>
  </View>
);
