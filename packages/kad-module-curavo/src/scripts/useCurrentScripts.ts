import { useIsFocused } from '@react-navigation/native';
import { useLoad } from 'kad-engine';
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { emptyWhenNotFound, silently } from '../handleApiCall';
import { useOrderTracking, useScriptTracking } from '../tracking/useTracking';
import { somethingWentWrongModal } from '../ui/somethingWentWrongModal';
import { PharmacyScriptApi } from './api';

/** Loads whenever its screen comes to the front, and there whenever the pharmacy has told of a change. */
export function useCurrentScripts() {
  const isFocused = useIsFocused();
  // A second My Scripts on the stack must not begin with the list of the first, which may hold a cancelled script.
  const screenId = useId();
  const { data, failure, reload } = useLoad(
    ['current scripts', screenId],
    async (request) => emptyWhenNotFound(await silently(() => PharmacyScriptApi.getCurrentScripts(request), [404]), {}),
    {
      enabled: isFocused,
      onFailure() {
        if (isFocused) somethingWentWrongModal("We couldn't load your scripts. Please try again.");
      },
    },
  );
  usePharmacyChange(() => {
    // A page that could not load waits for its "Retry": a second dialog would only repeat the first.
    if (data || !failure) reload();
  });

  return {
    currentScripts: data?.currentScripts ?? [],
    ordersInProgress: data?.ordersInProgress ?? [],
    hasLoaded: !!data,
    hasFailed: !!failure,
    refetch: reload,
  };
}

function usePharmacyChange(onChange: () => void) {
  const { scripts } = useScriptTracking();
  const { lastUpdated } = useOrderTracking();
  const seen = useRef({ scripts, lastUpdated });
  const handleChange = useEffectEvent(onChange);
  useEffect(() => {
    if (seen.current.scripts === scripts && seen.current.lastUpdated === lastUpdated) return;
    seen.current = { scripts, lastUpdated };
    handleChange();
  }, [scripts, lastUpdated]);
}
