import { ask, callPhoneNumber, getStore, isRequestCanceled, safeNavigate, showToast, ToastyType } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { SLIGHT_ISSUE, showSlightIssue } from '../../ui/showSlightIssue';
import { ProfileApi, type ProfileUpdateDetails } from '../api';
import { requestOtpFromBackend } from '../pin/requestOtp';
import { updateUserProfile } from '../updateUserProfile';

export interface Submission {
  details: ProfileUpdateDetails;
  isNumberNew: boolean;
  isEmailNew: boolean;
  /** Runs after an update that needed no PIN. */
  onUpdated: () => void;
}

/** A new number or address must belong to nobody else, and a new number is sent only after its PIN. */
export function submitDetails({ details, isNumberNew, isEmailNew, onUpdated }: Submission, retry: () => void) {
  if (isNumberNew && isEmailNew) return checkIfUserExistsInCiam(details, retry);
  if (isNumberNew) return checkIfMobileExists(details, retry);
  if (isEmailNew) return checkIfEmailExists(details, retry, onUpdated);
  return updateUserProfile(details, onUpdated);
}

async function checkIfUserExistsInCiam(details: ProfileUpdateDetails, retry: () => void) {
  if (!(await isNumberFree(details, retry, () => showSlightIssue(retry)))) return;
  if (await isEmailFree(details, retry)) await askForPin(details);
}

async function checkIfMobileExists(details: ProfileUpdateDetails, retry: () => void) {
  if (await isNumberFree(details, retry, () => showNeedToConfirm(details.firstName))) await askForPin(details);
}

async function checkIfEmailExists(details: ProfileUpdateDetails, retry: () => void, onUpdated: () => void) {
  if (await isEmailFree(details, retry)) await updateUserProfile(details, onUpdated);
}

const askForPin = (details: ProfileUpdateDetails) =>
  requestOtpFromBackend(details.mobileNumber, (otpReferenceNumber) =>
    safeNavigate('module-profile-OtpVerification', { otpReferenceNumber, userUpdateProfileDetails: details }),
  );

async function isNumberFree({ mobileNumber }: ProfileUpdateDetails, retry: () => void, onTaken: () => void) {
  const response = await ProfileApi.verifyCell(mobileNumber);
  if (isRequestCanceled(response.error)) return false;
  if (!response.ok) showCouldNotVerify('Mobile Number', retry);
  else if (response.result.response?.result !== true) return true;
  else onTaken();
  return false;
}

async function isEmailFree({ mobileNumber, email, firstName }: ProfileUpdateDetails, retry: () => void) {
  const response = await ProfileApi.verifyIfUserExistsInCiam(mobileNumber, '', email);
  if (isRequestCanceled(response.error)) return false;
  if (response.warning) {
    showToast({ message: response.warning, type: ToastyType.Warning, isPersisted: true, hasDismissButton: true });
    return false;
  }
  getStore()?.getActions().ui.toastyNotification.hideToasty();
  if (!response.ok) showCouldNotVerify('Email', retry);
  else if (response.result.response?.result !== true) return true;
  else showNeedToConfirm(firstName);
  return false;
}

const showCouldNotVerify = (field: 'Mobile Number' | 'Email', retry: () => void) =>
  ask({
    title: `We couldn't verify your ${field}.`,
    message: `Sorry about that. Please check your ${field.toLowerCase()} you have entered and try again in a few minutes.`,
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });

const showNeedToConfirm = (firstName: string) =>
  ask({
    title: 'We need to confirm something...',
    message: `${firstName}, we seem to have encountered a problem with your information.`,
    primary: ['Call us to fix this', makePhoneCall],
    secondary: ['Review my Information'],
  });

async function makePhoneCall() {
  const number = settings.helpCentreNumber;
  const { success } = await callPhoneNumber(number);
  if (success) return;
  ask({
    title: SLIGHT_ISSUE,
    message: `Sorry about that. We do not support this device to make a call directly please call: ${number} to assist`,
    primary: ['Close'],
  });
}
