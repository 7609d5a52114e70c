import { addBreadcrumb, ask, getErrorMessage } from 'kad-engine';
import { device, hasGoogleServices } from 'kad-platform/device';
import { useEffect, useState } from 'react';

/** Whether the phone can show maps and find itself: Android phones need Google's services for that. */
export async function checkGmsSupport(): Promise<boolean> {
  if (device.os !== 'android') return true;
  const { manufacturer, model, os, osVersion, systemName } = device;
  try {
    const hasGMS = await hasGoogleServices();
    const message = `Google Mobile Services ${hasGMS ? 'available' : 'not available'}`;
    addBreadcrumb(message, 'map', { manufacturer, model, os, osVersion, systemName });
    return hasGMS;
  } catch (error) {
    addBreadcrumb('Error checking GMS support', 'map', { error: getErrorMessage(error), os, osVersion });
    return false;
  }
}

/** True until the phone has answered; a customer whose phone can't is told once. */
export function useGmsSupport(): boolean {
  const [hasGMS, setHasGMS] = useState(true);
  useEffect(() => {
    checkGmsSupport().then((answer) => {
      setHasGMS(answer);
      if (!answer) tellCustomer();
    });
  }, []);

  return hasGMS;
}

const tellCustomer = () =>
  ask({
    title: 'A Map cannot be displayed as your device does not support Google location services',
    message: 'Please enter your address',
    primary: ['Got it'],
  });
