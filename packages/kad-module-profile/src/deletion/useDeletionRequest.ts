import { isRequestCanceled, showToast, ToastyType, useSendOnce, withLoader } from 'kad-engine';
import { packageStore } from 'kad-engine/slices';
import { currentSession } from '../session';
import { showSlightIssue } from '../ui/showSlightIssue';
import { AccountDeletionApi } from './api';

const delivery = packageStore('kad-module-rushko');

/** The app deletes nothing itself: it files a ticket with customer services. */
export function useDeletionRequest(onSent: () => void) {
  return useSendOnce(async () => {
    const cardNumber = delivery.getState().user.user?.kudoSavingsCardNumber ?? undefined;
    const { profile } = currentSession();
    const response = await withLoader(() => AccountDeletionApi.generateServiceTicket(profile, cardNumber));
    if (!response.ok) {
      if (!isRequestCanceled(response.error)) showSlightIssue();
      return false;
    }
    const reference = response.result.response?.referenceNumber;
    const message = `Account Deletion request successfully sent${reference ? `, Your Reference is: ${reference}` : ''}`;
    showToast({ message, type: ToastyType.Success });
    onSent();
    return true;
  }).send;
}
