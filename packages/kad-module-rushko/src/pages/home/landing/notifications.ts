import { ask, getStore, logger, openPermissionSettings, showToast, ToastyType, whenScreenIsFree } from 'kad-engine';
import { push } from 'kad-platform/push';
import type { PushPermission } from 'kad-platform/push/types';
import { theme } from 'kad-ui-library';
import {
  handlePushNotificationsOptInChange,
  handleWhatsappNotificationsOptInChange,
} from '../../../customer/profile/useCustomerSettings';
import { NotificationTypes } from '../../../session/flags';
import { deliveryState } from '../../../store';

const texts = {
  [NotificationTypes.Whatsapp]: {
    offer: 'Enable Whatsapp notifications for order and delivery updates.',
    more: 'Enabling WhatsApp notifications keeps you updated on your orders.',
    button: 'Enable WhatsApp Notifications',
  },
  [NotificationTypes.Push]: {
    offer: 'Enable push notifications for order and delivery updates.',
    more: 'Enabling push notifications keeps you updated on your orders.',
    button: 'Enable Push Notifications',
  },
  [NotificationTypes.Both]: {
    offer: 'Enable notifications for live order and delivery updates.',
    more: 'Enabling in-app and WhatsApp notifications keeps you updated on your orders.',
    button: 'Enable Notifications',
  },
};

function checkNotificationType(lacksWhatsapp: boolean, lacksPush: boolean): NotificationTypes | undefined {
  if (lacksPush) return lacksWhatsapp ? NotificationTypes.Both : NotificationTypes.Push;
  return lacksWhatsapp ? NotificationTypes.Whatsapp : undefined;
}

let stopOffer: (() => void) | undefined;

/** After an order: offers the channels for its updates that are still off. */
export async function offerNotifications() {
  const permission = await readPermission();
  const hasWhatsapp = profilePreferences()?.whatsAppOptIn?.optIn || customerPreferences()?.whatsAppOptIn?.optIn;
  const type = checkNotificationType(!hasWhatsapp, !!permission && !isGranted(permission));
  if (!type) return;

  const { offer, more, button } = texts[type];
  const enable = () => {
    if (type !== NotificationTypes.Push) enableWhatsapp();
    if (type !== NotificationTypes.Whatsapp) enablePush(permission === 'undetermined');
  };
  const show = (title: string, message: string, secondary: [string, (() => void)?]) =>
    ask({ title, message, primary: [button, enable], primaryButtonColor: theme.colors.brindleTeal, secondary });
  const tellMore = () => show('Get the best app experience', more, ['I’ll Do This Later']);
  stopOffer?.();
  stopOffer = whenScreenIsFree(() => show('Wondering where your order is?', offer, ['Tell me more', tellMore]), {
    onlyOnTabs: true,
    // After a failed payment Home first asks whether to pay again.
    goesLast: true,
  });
}

/** Tells the customer service when the permission has been changed in the phone's settings. */
export async function syncPushPermission() {
  const permission = await readPermission();
  if (!permission || isGranted(permission) === !!profilePreferences()?.phoneNotificationPermission) return;
  await save(handlePushNotificationsOptInChange(isGranted(permission)));
}

async function enableWhatsapp() {
  await save(handleWhatsappNotificationsOptInChange(true));
  if (deliveryState().user.user && !customerPreferences()?.whatsAppOptIn?.optIn) {
    showToast({ message: "We couldn't enable WhatsApp notifications. Please try again.", type: ToastyType.Error });
  }
}

async function enablePush(canAsk: boolean) {
  try {
    if (canAsk && isGranted(await push.requestPermission())) await save(handlePushNotificationsOptInChange(true));
    else await openPermissionSettings('notifications');
  } catch (error) {
    logger.warn('The notification permission could not be requested', { error });
  }
}

/** The engine's profile follows the customer record, which a change reads again. */
async function save(change: Promise<unknown>) {
  await change;
  const communicationPreferences = customerPreferences();
  if (communicationPreferences) getStore()?.getActions().auth.updateUserProfile({ communicationPreferences });
}

const readPermission = () => push.getPermission().catch(() => undefined);

const isGranted = (permission: PushPermission) => permission === 'authorized' || permission === 'provisional';

const customerPreferences = () => deliveryState().user.user?.communicationPreferences;

const profilePreferences = (): ReturnType<typeof customerPreferences> =>
  getStore()?.getState().auth.userProfile?.communicationPreferences;
