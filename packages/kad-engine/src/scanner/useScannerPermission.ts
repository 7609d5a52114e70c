import { checkScannerPermission, requestScannerPermission } from 'kad-platform/camera';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Asks for the camera once, and looks again whenever the customer returns, perhaps from the phone's settings. Undefined
 * until there is an answer.
 */
export function useScannerPermission(isAppActive: boolean, onError: () => void) {
  const [isGranted, setIsGranted] = useState<boolean>();
  const hasAsked = useRef(false);
  const reportError = useEffectEvent(onError);
  useEffect(() => {
    if (!isAppActive) return;
    let isCurrent = true;
    const permission = hasAsked.current ? checkScannerPermission() : askForCamera();
    hasAsked.current = true;
    permission.then((state) => isCurrent && setIsGranted(state === 'granted')).catch(() => isCurrent && reportError());
    return () => {
      isCurrent = false;
    };
  }, [isAppActive]);
  return isGranted;
}

async function askForCamera() {
  const known = await checkScannerPermission();
  return known === 'denied' ? requestScannerPermission() : known;
}
