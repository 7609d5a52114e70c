import { captureException } from 'kad-platform/crash-reporting';
import { push } from 'kad-platform/push';
import { useEffect, useState } from 'react';

/** Asks once whether the app may show push messages; true as soon as the push service agrees. */
export function usePushNotificationPermissions(): boolean {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    push
      .requestPermission()
      .then((permission) => {
        if (permission === 'authorized' || permission === 'provisional') setIsAllowed(true);
      })
      .catch(captureException);
  }, []);
  return isAllowed;
}
