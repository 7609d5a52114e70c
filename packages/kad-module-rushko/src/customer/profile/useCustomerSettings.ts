import type { WriteOutcome } from 'kad-engine';
import { useState } from 'react';
import { deliveryActions, deliveryState } from '../../store';
import { customerApi } from './api';

const currentUser = () => deliveryState().user.user;

/** How the shop reaches the customer about late or changing orders, and what it asks at the checkout. */
export function useCustomerSettings() {
  const [whatsappNo, setWhatsappNo] = useState(() => currentUser()?.whatsAppMobile);
  return {
    whatsappNo,
    setWhatsappNo,
    handleWhatsappMobileChange,
    handlePushNotificationsOptInChange,
    handleWhatsappNotificationsOptInChange,
    setDoNotShowCVV,
    saveUser,
  };
}

export const setDoNotShowCVV = () => change(customerApi.setDoNotPopUpCVV);

export const handlePushNotificationsOptInChange = (permission: boolean) =>
  change((customerId) => customerApi.updateUserPushNotificationOptIn({ customerId, optIn: permission }));

export const handleWhatsappNotificationsOptInChange = (optIn: boolean) =>
  change((customerId) => customerApi.updateUserWhatsAppNotificationOptIn({ customerId, optIn }));

/** Reads the customer again, since the services change more than they were asked to. */
async function saveUser() {
  const answer = await customerApi.getUser(currentUser()?.identifier ?? '');
  if (!answer.ok) return undefined;
  deliveryActions().user.updateUser(answer.result);
  return answer.result;
}

/** Gives the customer as they are afterwards; nothing when the change was not made. */
async function change(write: (customerId: string) => Promise<WriteOutcome>) {
  const customerId = currentUser()?.identifier;
  const outcome = customerId && (await write(customerId));
  return outcome && outcome !== 'signed out' && outcome.state === 'done' ? saveUser() : undefined;
}

/** A field reports every digit: the changes go out one after another, so that the last one stays. */
const handleWhatsappMobileChange = (whatsappMobile: string) =>
  change((customerId) => customerApi.updateUser({ customerId, whatsappMobile }));
