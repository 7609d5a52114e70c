/*
 * Looks up whether the number a customer gives is free, then writes it to the profile or leads to
 * help. `save` is the entry for the page and `saveAgain` serves the Retry buttons; both go through
 * `saveIfFree`, and an update follows only when the number is free or already this customer's.
 * Success changes the store, which lets useGate move on. A number held by another account sets
 * `hasFailed` the first time and raises a ticket after that.
 */
import {
  ask,
  handleOnboardingEventTracking,
  rearrangeDummyPassportNumber,
  signOut,
  useSendOnce,
  useStoreActions,
  useStoreState,
  type WriteFailure,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { useRef, useState } from 'react';
import { AnalyticsEventTypes, EIdType } from '../constants';
import { C4CTicketBody } from '../help-ticket/C4CTicketBody';
import { contactOf } from '../help-ticket/contactOf';
import { useHelpTicket } from '../help-ticket/useHelpTicket';
import { updateCustomerDetails, validateIfIDOrPassportNumberInCiam } from '../identity/api';
import { getDobFromIDNumber } from '../identity/dateOfBirth';
import type { Identity } from '../identity/documents';
import { useOnboardingActions } from '../store';

/** Puts the ID or passport number in place of the placeholder that the customer came with. */
export function useMissingIdentity() {
  const { uid, userProfile } = useStoreState((state) => state.auth);
  const accessToken = useStoreState((state) => state.tokens.accessToken);
  const updateUserProfile = useStoreActions((actions) => actions.auth.updateUserProfile);
  const { setCIAMValidation } = useOnboardingActions().onboarding;
  const [hasFailed, setHasFailed] = useState(false);
  // Unlike `hasFailed`, this is not reset by `startOver`. Example: a taken number shows the
  // warning, the customer re-enters, and a second taken number goes straight to a ticket.
  const hasBeenWarned = useRef(false);
  const raiseTicket = useHelpTicket({
    text: (referenceNumber) => <C4CTicketBody referenceNumber={referenceNumber} />,
    buttonTitle: 'Got It!',
  });

  const askForHelp = (identity: Identity) =>
    raiseTicket(
      {
        ...contactOf(userProfile),
        subject: "Rushko App Issue 1: Migrated customer's ID number already found",
        content:
          'This migrated customer provided an ID number / Passport number that already exists against another CIAM profile and should be investigated and corrected.',
        inputedData: {
          ...(identity.idType === EIdType.PASSPORT ? { passportNumber: identity.id } : { idNumber: identity.id }),
          dateOfBirth: identity.dateOfBirth,
        },
      },
      { secondaryActionText: 'Try again later' },
    );

  const updateProfile = async (identity: Identity, retry: () => void) => {
    const details = detailsOf(identity, userProfile.passportNumber);
    const outcome = await updateCustomerDetails({ accessToken, details });
    // Signed out comes back as a plain text, not an object, so it is dealt with before `state` is
    // read.
    if (outcome === 'signed out') return;
    if (outcome.state === 'done') {
      // The date is marked as confirmed before the profile changes. In the other order the gate
      // could briefly see a new date on record without a matching confirmation, and ask for it.
      setCIAMValidation(details.birthDate);
      updateUserProfile(details);
    } else offerRetry(retry, outcome);
  };

  /** Saves the number unless another account holds it. */
  const saveIfFree = async (identity: Identity, onLookupFailed: () => void, retry: () => void) => {
    const response = await validateIfIDOrPassportNumberInCiam(identity.id, uid);
    const holder = response.result?.response?.uid;
    // A free number is reported as an error with this exact exception, so an error here can be the
    // good case. Without it and without a holder, the lookup counts as failed.
    const isFree = response.error?.response?.data?.exception === 'Customer not found';
    // The holder is this customer when an update whose answer was lost was carried out.
    if (isFree || holder === uid) await updateProfile(identity, retry);
    else if (!holder) onLookupFailed();
    else if (hasBeenWarned.current) await askForHelp(identity);
    else {
      hasBeenWarned.current = true;
      setHasFailed(true);
    }
  };

  // A retry repeats the lookup as well as the update, since the earlier update may have gone
  // through. It differs from `save` in that it sends no tracking event again, and a failed lookup
  // offers another retry instead of signing out.
  const { send: saveAgain } = useSendOnce(({ retry }, identity: Identity) =>
    withLoader(() => saveIfFree(identity, () => offerRetry(retry), retry)),
  );

  const { send: save } = useSendOnce(async (_, identity: Identity) => {
    // Runs on every press that `save` handles, including "Help Me", before it is decided which way
    // to go.
    track(identity);
    if (hasFailed) await withLoader(() => askForHelp(identity));
    else await withLoader(() => saveIfFree(identity, offerSignOut, () => saveAgain(identity)));
  });

  return { save, hasFailed, startOver: () => setHasFailed(false) };
}

/**
 * `failure` is left out when the lookup failed, as there is no failed write to describe; the
 * general text is shown then.
 */
function offerRetry(retry: () => void, failure?: WriteFailure) {
  const couldNot = 'Sorry, we can’t update your profile right now. Please try again later.';
  ask({
    title: 'Error',
    message: failure ? writeFailureText(failure, couldNot) : couldNot,
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });
}

const offerSignOut = () =>
  ask({
    title: 'Something went wrong',
    message: 'You can try again or come back later. If the issue persists, please contact our help centre.',
    primary: ['Close', signOut],
    dismissable: false,
  });

/** A placeholder is kept with its mark at the end, by which the services still find it. */
function detailsOf({ idType, id, dateOfBirth }: Identity, placeholder = '') {
  // A passport number overwrites the placeholder, and the typed date is used. For an SA ID the
  // date comes from the number itself, so whatever `dateOfBirth` holds is ignored.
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
