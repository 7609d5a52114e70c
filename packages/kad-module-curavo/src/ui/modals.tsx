/*
 * Holds the wording of the pharmacy's dialogs and toasts in one place. Most functions pass a
 * title, a message and button pairs of label and action to `askInPharmacy`, which adds the colour.
 * The flow that opens a dialog supplies the action, so nothing here clears, removes or leaves by
 * itself. Upload failures go through the shared error dialog, and successes appear as toasts.
 */
import { callPharmacy, safeNavigate, showToast, ToastyType, whenScreenIsFree } from 'kad-engine';
import { Pharmacist } from 'kad-ui-library/artwork';
import { askInPharmacy } from './askInPharmacy';
import { ImageTitle, LogoTitle } from './modalTitles';
import { somethingWentWrongModal } from './somethingWentWrongModal';

/**
 * Shared by the dialogs before and after a profile is completed, so an edit changes both.
 */
const PROMISE = 'Get scripts, pharmacy essentials and repeats delivered in 60 minutes.';

export const autolinkQueryPassedModal = () =>
  askInPharmacy({
    title: <LogoTitle text="Curavo profile found!" />,
    message:
      'We found an in-store Curavo profile using the information you provided. Please confirm that the details are correct before continuing.',
    primary: ['Got It'],
  });

export const autolinkQueryFailedModal = () =>
  askInPharmacy({
    title: <ImageTitle picture={<Pharmacist pose="wave" />} text="Complete my curavo profile" />,
    message: PROMISE,
    primary: ['Continue'],
  });

/**
 * `field` goes into the sentence as it stands, hence the lower-case plural values: "clear the
 * current allergies listed".
 */
export const confirmClearFieldModal = (field: 'allergies' | 'medical conditions', onConfirm?: () => void) =>
  askInPharmacy({
    title: 'Are you sure?',
    message: `Choosing this option will clear the current ${field} listed on this profile.`,
    primary: ['Continue', onConfirm],
    secondary: ['Cancel'],
  });

/**
 * The way out is the primary button here and in `unsavedChangesModal`, but the secondary one in
 * `confirmExitAddScript`.
 */
export const cancelCreateProfileModal = (onLeave?: () => void) =>
  askInPharmacy({
    title: 'Leave without confirming?',
    message: "Pharmacy features won't be available until your Curavo profile has been confirmed.",
    primary: ['Leave anyway', onLeave],
    secondary: ['Cancel'],
  });

/**
 * The one dialog here that navigates by itself; the route name must match a registered screen.
 */
export const profileConfirmedModal = () =>
  askInPharmacy({
    title: <ImageTitle picture={<Pharmacist pose="thumbsUp" />} text="Your curavo profile has been created" />,
    message: PROMISE,
    primary: ['Add New Script', () => safeNavigate('module-curavo-Script Education')],
    secondary: ['Browse Curavo'],
  });

export const confirmClearMedicalAidModal = (onRemove?: () => void) =>
  askInPharmacy({
    title: 'Remove this medical aid?',
    message: 'This profile will no longer be eligible for medical aid claims.',
    primary: ['Remove', onRemove],
    secondary: ['Cancel'],
  });

export const unsavedChangesModal = (onLeave?: () => void) =>
  askInPharmacy({
    title: 'Unsaved changes',
    message: 'You have unsaved changes. If you leave now, your changes will be lost.',
    primary: ['Leave anyway', onLeave],
    secondary: ['Keep editing'],
  });

/**
 * The line break in the message is deliberate text, so rewording it means placing the break again.
 */
export const confirmRemoveProfileModal = (onRemove?: () => void) =>
  askInPharmacy({
    title: 'Remove this profile?',
    message: 'You will no longer be able to view or order with\nthis profile on Rushko once this action is done.',
    primary: ['Remove', onRemove],
    secondary: ['Cancel'],
  });

/**
 * Staying is the primary choice, so `onLeave` hangs on the second button. Swapping the pairs to
 * match the other dialogs would also swap which button stands out.
 */
export const confirmExitAddScript = (onLeave?: () => void) =>
  askInPharmacy({
    title: 'Leave without submitting the script?',
    message: 'Any script details added so far won’t be saved. You can upload the script again when you’re ready.',
    primary: ['Return To Script'],
    secondary: ['Leave without submitting', onLeave],
  });

/** Says nothing when every file was stored. */
export function showDocumentUploadErrorModal(
  requestedCount: number,
  uploadedCount: number,
  failedNames: string[],
  documents = 'medical aid documents',
) {
  const tryAgain = 'Please try again in a few moments.';
  // Three files asked for and none stored gives the general message; two of three stored adds the
  // names of those that failed; three of three matches neither branch.
  if (uploadedCount === 0) somethingWentWrongModal(`We couldn't upload your ${documents}. ${tryAgain}`);
  else if (uploadedCount !== requestedCount) {
    // The names are joined by commas on a line of their own, below the advice to try again. The
    // caller must pass them, as the counts alone cannot tell which files failed.
    const failed = `${' '.repeat(10)}\n${' '.repeat(8)}Unsuccessful uploads: ${failedNames.join(', ')}.`;
    somethingWentWrongModal(`We couldn't upload some of your ${documents}. ${tryAgain}\n${failed}`);
  }
}

/**
 * `onCall` comes from the caller, unlike in `changesNotSentModal`, which always uses the app's own
 * `callPharmacy`.
 */
export const showBlockedPatientModal = (onCall?: () => void) =>
  askInPharmacy({
    title: <LogoTitle text="Patient profile has been disabled from purchasing medicine" />,
    message: 'Contact pharmacy support to request assistance.',
    primary: ['Call Pharmacy Support', onCall],
    secondary: ['Close'],
  });

/** Waits for the loader, and for the dialog with which the flow may end. */
export const changesNotSentModal = (record: 'script' | 'profile') =>
  whenScreenIsFree(() =>
    askInPharmacy({
      title: `Your ${record} was already sent`,
      message: 'It reached the pharmacy before your last changes. Please call the pharmacy to pass them on.',
      dismissable: false,
      primary: ['Call Pharmacy Support', callPharmacy],
      secondary: ['Close'],
    }),
  );

/**
 * The texts that differ between cancelling and archiving; the title is the same for both.
 */
interface ScriptConfirmation {
  message: string;
  primaryActionText: string;
  secondaryActionText: string;
}

/**
 * Without a config there is no question, and `onConfirm` is not called either: a missing config
 * never counts as consent.
 */
export function confirmScriptCancelOrArchiveModal(config: ScriptConfirmation | undefined, onConfirm?: () => void) {
  if (!config) return;
  askInPharmacy({
    title: 'Are you sure?',
    message: config.message,
    primary: [config.primaryActionText, onConfirm],
    secondary: [config.secondaryActionText],
  });
}

/**
 * Keeps type and duration equal for the toasts below, whose callers may replace only the words.
 */
const successToast = (message: string) => showToast({ message, type: ToastyType.Success, toastyTimer: 3000 });

export const editSavedToast = (message = 'Profile updated successfully.') => successToast(message);

export const profileRemovedToast = (message = 'Profile removed') => successToast(message);
