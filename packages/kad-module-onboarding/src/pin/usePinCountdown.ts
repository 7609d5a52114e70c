import { Storage } from 'kad-engine';
import { subscribeToAppStatus } from 'kad-platform/app-state';
import { useEffect, useState } from 'react';

const STORED_END = 'dateTimePlusOtpValidity';

/** The seconds that a PIN is still good for. They go on passing while the app is in the background. */
export function usePinCountdown(validity: number) {
  const [countDownValue, setCountDownValue] = useState(validity);

  useEffect(() => {
    storeEnd(validity);
    return subscribeToAppStatus(async (status) => {
      if (status !== 'active') return;
      const end = Number(await Storage.get<string>(STORED_END));
      setCountDownValue(Math.max(0, Math.floor((end - Date.now()) / 1000)));
    });
  }, [validity]);

  useEffect(() => {
    if (countDownValue <= 0) return;
    const tick = setTimeout(() => setCountDownValue(countDownValue - 1), 1000);
    return () => clearTimeout(tick);
  }, [countDownValue]);

  const restartCountdown = () => {
    setCountDownValue(validity);
    storeEnd(validity);
  };

  return { countDownValue, restartCountdown };
}

const storeEnd = (validity: number) => void Storage.set(STORED_END, String(Date.now() + validity * 1000));
