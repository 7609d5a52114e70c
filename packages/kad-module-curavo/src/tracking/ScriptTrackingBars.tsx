import { lazyView, showToast, ToastyType, useStoreState, writeFailureText } from 'kad-engine';
import { useState } from 'react';
import { MAX_SCRIPT_TRACKING_BARS } from '../constants';
import { selectHasPharmacyFlag } from './isEnabled';
import { dismissTrackingScript } from './refresh';
import { useScriptTracking } from './useTracking';

/** The rows bring the gesture and animation libraries, which a customer without a script never needs. */
const TrackingRows = lazyView(async () => (await import('./TrackingRows')).TrackingRows);

export function ScriptTrackingBars() {
  return useStoreState(selectHasPharmacyFlag) ? <Bars /> : null;
}

function Bars() {
  const { scripts } = useScriptTracking();
  const [dismissedIds, setDismissedIds] = useState<string[]>([]);

  async function dismiss(scriptId: string) {
    setDismissedIds((ids) => [...ids, scriptId]);
    const failure = await dismissTrackingScript(scriptId);
    if (!failure) return;
    setDismissedIds((ids) => ids.filter((id) => id !== scriptId));
    const message = writeFailureText(failure, "Couldn't dismiss the script. Please try again.");
    showToast({ message, type: ToastyType.Error, toastyTimer: 3000 });
  }

  const shown = scripts.filter(({ id }) => id && !dismissedIds.includes(id)).slice(0, MAX_SCRIPT_TRACKING_BARS);
  return shown.length ? <TrackingRows scripts={shown} onDismiss={dismiss} /> : null;
}
