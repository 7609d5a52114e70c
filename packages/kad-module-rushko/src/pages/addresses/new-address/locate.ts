import type { Coordinates } from 'kad-contracts/common';
import { ask, getStore, safeNavigate } from 'kad-engine';
import { openAppSettings } from 'kad-platform/links';
import { getPosition, requestLocationPermission } from 'kad-platform/location';
import { Platform } from 'react-native';
import type { AddressFlowParams } from '../screens';

interface Screen {
  isFocused(): boolean;
  goBack(): void;
}

/** The phone's position. Where asking again could not bring it, a dialog offers the way on. */
export async function locate(
  screen: Screen,
  { isOnboarding, orderGroupId }: AddressFlowParams,
): Promise<Coordinates | undefined> {
  const permission = await requestLocationPermission().catch(() => 'unavailable' as const);
  if (!screen.isFocused()) return undefined;
  if (permission === 'granted') return getPosition({ timeout: 15_000, maximumAge: 10_000 }).catch(() => undefined);

  if (permission === 'unavailable') {
    ask({
      title: 'Location Services Unavailable',
      message: 'Please manually enter your address',
      primary: [
        'Enter Address',
        () => safeNavigate('kad-module-rushko-FindAddressScreen', { isOnboarding, orderGroupId }),
      ],
    });
  } else if (permission !== 'denied') {
    askForSettings(screen);
  }
  return undefined;
}

function askForSettings(screen: Screen) {
  const modal = getStore()?.getActions().ui.modal;
  modal?.showModal({
    title: 'Permission Required',
    message: 'Enable location permissions in settings',
    // A page cannot open the browser's settings.
    ...(Platform.OS !== 'web' && { primaryActionText: 'Open Settings', primaryAction: openAppSettings }),
    secondaryActionText: 'Cancel',
    secondaryAction: () => {
      modal.hideModal();
      screen.goBack();
    },
  });
}
