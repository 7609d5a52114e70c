import { showToast, ToastyType, useWrite, withLoader } from 'kad-engine';
import { packageStore } from 'kad-engine/slices';
import { currentSession } from '../session';
import { showSlightIssue } from '../ui/showSlightIssue';
import { AccountDeletionApi } from './api';

const delivery = packageStore('kad-module-rushko');

/** The app deletes nothing itself: it files a ticket with customer services. */
export function useDeletionRequest(onSent: () => void) {
  const { send } = useWrite(
    () => {
      const cardNumber = delivery.getState().user.user?.kudoSavingsCardNumber ?? undefined;
      const { profile } = currentSession();
      return withLoader(() => AccountDeletionApi.generateServiceTicket({ profile, cardNumber }));
    },
    {
      done({ response }) {
        const reference = response && `, Your Reference is: ${response.referenceNumber}`;
        const message = `Account Deletion request successfully sent${reference ?? ''}`;
        showToast({ message, type: ToastyType.Success });
        onSent();
        return true;
      },
      failed: (failure) => showSlightIssue(undefined, failure),
    },
  );
  return send;
}
