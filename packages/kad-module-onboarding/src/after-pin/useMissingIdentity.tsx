import {
  ask,
  handleOnboardingEventTracking,
  signOut,
  useSendOnce,
  useStoreActions,
  useStoreState,
  withLoader,
} from 'kad-engine';
import { useRef, useState } from 'react';
import { updateCustomerDetails, validateIfIDOrPassportNumberInCiam } from '../api/accounts';
import { AnalyticsEventTypes, EIdType } from '../constants';
import { C4CTicketBody } from '../help-ticket/C4CTicketBody';
import { contactOf } from '../help-ticket/contactOf';
import { useHelpTicket } from '../help-ticket/useHelpTicket';
import { getDobFromIDNumber } from '../identity/dateOfBirth';
import { type Identity, rearrangeDummyPassportNumber } from '../identity/documents';
import { useModuleActions } from '../store/hooks';

/** Puts the ID or passport number in place of the placeholder that the customer came with. */
export function useMissingIdentity() {
  const { uid, userProfile } = useStoreState((state) => state.auth);
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  const updateUserProfile = useStoreActions((actions) => actions.auth.updateUserProfile);
  const { setCIAMValidation } = useModuleActions().onboardingState;
  const [hasFailed, setHasFailed] = useState(false);
  const hasBeenWarned = useRef(false);
  const raiseTicket = useHelpTicket({
    text: (referenceNumber) => <C4CTicketBody referenceNumber={referenceNumber} />,
    buttonTitle: 'Got It!',
    beforeLeaving: signOut,
  });

  const askForHelp = (identity: Identity) =>
    raiseTicket(
      {
        ...contactOf(userProfile),
        subject: "Rushko App Issue 1: Migrated customer's ID number already found",
        content:
          'This migrated customer provided an ID number / Passport number that already exists against another CIAM profile and should be investigated and corrected.',
        inputedData: {
          [identity.idType === EIdType.PASSPORT ? 'passportNumber' : 'idNumber']: identity.id,
          dateOfBirth: identity.dateOfBirth,
        },
      },
      { secondaryActionText: 'Try again later' },
    );

  /** Nobody else may hold the number. */
  const saveIfFree = async (identity: Identity, whenUnclear: () => void) => {
    const answer = await validateIfIDOrPassportNumberInCiam(identity.id, uid);
    const holder = answer.result?.response?.uid;
    const isFree = answer.error?.response?.data?.exception === 'Customer not found';
    // An update that seemed to fail may have been carried out.
    if (isFree || holder === uid) return store(identity);
    if (!holder) return whenUnclear();
    if (hasBeenWarned.current) return askForHelp(identity);
    hasBeenWarned.current = true;
    setHasFailed(true);
  };

  const store = async (identity: Identity) => {
    const details = detailsOf(identity, userProfile.passportNumber);
    const answer = await updateCustomerDetails(accessToken, details);
    if (!answer.ok) return offerRetry(identity);
    setCIAMValidation(details.birthDate);
    updateUserProfile(details);
  };

  const offerRetry = (identity: Identity) =>
    ask({
      title: 'Error',
      message: 'Sorry, we can’t update your profile right now. Please try again later.',
      primary: ['Retry', () => withLoader(() => saveIfFree(identity, () => offerRetry(identity)))],
      secondary: ['Cancel'],
    });

  const giveUp = () =>
    ask({
      title: 'Something went wrong',
      message: 'You can try again or come back later. If the issue persists, please contact our help centre.',
      primary: ['Close', signOut],
      dismissable: false,
    });

  const { send: save } = useSendOnce((identity: Identity) => {
    track(identity);
    return withLoader(async () => (hasFailed ? askForHelp(identity) : saveIfFree(identity, giveUp)));
  });

  return { save, hasFailed, startOver: () => setHasFailed(false) };
}

/** A placeholder is kept with its mark at the end, by which the services still find it. */
function detailsOf({ idType, id, dateOfBirth }: Identity, placeholder = '') {
  if (idType === EIdType.PASSPORT) return { passportNumber: id, birthDate: dateOfBirth };
  return {
    passportNumber: rearrangeDummyPassportNumber(placeholder),
    saIdNumber: id,
    birthDate: getDobFromIDNumber(id),
  };
}

function track({ idType, id }: Identity) {
  if (idType === EIdType.PASSPORT) {
    handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_PASSPORT, { passportNumber: id });
  } else {
    handleOnboardingEventTracking(AnalyticsEventTypes.ONBOARDING_ID, { id });
  }
}
