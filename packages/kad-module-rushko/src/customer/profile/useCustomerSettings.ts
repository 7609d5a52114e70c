import { type APIResponse, rememberCustomer } from 'kad-engine';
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
  change((id) => customerApi.updateUserPushNotificationOptIn(id, permission));

export const handleWhatsappNotificationsOptInChange = (optIn: boolean) =>
  change((id) => customerApi.updateUserWhatsAppNotificationOptIn(id, optIn));

/** Reads the customer again, since the services change more than they were asked to. */
async function saveUser() {
  const answer = await customerApi.getUser(currentUser()?.identifier ?? '');
  if (!answer.ok) return undefined;
  deliveryActions().user.updateUser(answer.result);
  return answer.result;
}

/** Gives the customer as they are afterwards, or what went wrong. */
async function change(request: (customerId: string) => Promise<APIResponse>) {
  const customerId = currentUser()?.identifier;
  if (!customerId) return null;
  const answer = await request(customerId);
  return answer.ok ? saveUser() : (answer.error ?? undefined);
}

let lastNumber: Promise<unknown> = Promise.resolve();

/** A field reports every digit: the changes go out one after another, so that the last one stays. */
async function handleWhatsappMobileChange(whatsappMobile: string) {
  const customerId = currentUser()?.identifier ?? '';
  const isSameCustomer = rememberCustomer();
  const sent = lastNumber.then(() =>
    isSameCustomer() ? customerApi.updateUser(customerId, { whatsappMobile }) : undefined,
  );
  lastNumber = sent;
  const answer = await sent;
  if (!answer) return undefined;
  if (!answer.ok) return answer.error ?? undefined;
  saveUser();
  return undefined;
}
