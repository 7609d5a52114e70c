/*
 * Refreshes pharmacy data while the module is enabled: at start, on each return to the foreground
 * and on socket messages. Script changes reload the list at once; the other codes only raise the
 * order marker for its readers to notice.
 */
import { afterFirstPage, captureException, useStoreState, useWebSocketListener } from 'kad-engine';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { WebSocketEventCode } from '../constants';
import { pharmacyActions } from '../store';
import { selectIsPharmacyEnabled } from './isEnabled';

export const REALTIME_ID = 'module-curavo-realtime';

/** Keeps the tracked scripts and the customer's standing with the pharmacy current. */
export function useCuravoBackground() {
  const isEnabled = useStoreState(selectIsPharmacyEnabled);

  // Subscribes to each code of the enum, so a newly added one lands in the else branch below until
  // it gets its own.
  useWebSocketListener({
    id: REALTIME_ID,
    enabled: isEnabled,
    codes: Object.values(WebSocketEventCode).map((code) => ({ code })),
    onMessage({ code }) {
      if (code === WebSocketEventCode.ScriptStateChanged) withCalls((calls) => calls.fetchTrackingScripts());
      else pharmacyActions().orderTracking.setLastUpdated();
    },
  });

  useEffect(() => {
    if (!isEnabled) return undefined;
    afterFirstPage(refreshAll);
    const subscription = AppState.addEventListener('change', (status) => {
      if (status === 'active') refreshAll();
    });
    // Runs on disabling as well as on unmount, so no scripts linger from an enabled spell.
    return () => {
      subscription.remove();
      pharmacyActions().scriptTracking.setScripts([]);
    };
  }, [isEnabled]);
}

/** The calls load late: this file is part of the first screen's script. */
const withCalls = (task: (calls: typeof import('./refresh')) => unknown) =>
  import('./refresh').then(task, captureException);

const refreshAll = () => withCalls((calls) => Promise.all([calls.fetchTrackingScripts(), calls.refreshProfileState()]));
