import { captureException } from 'kad-engine';
import { vibrate } from 'kad-platform/haptics';
import type { Vibration } from 'kad-platform/haptics/types';
import { loadSound } from 'kad-platform/sound';
import type { Sound, SoundFile } from 'kad-platform/sound/types';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

export interface BurstProps {
  /** Each rise plays the burst from its start. */
  trigger: number;
  /** Sound and vibration; on unless it is false. */
  enableFeedback?: boolean;
}

const BURST_MS = 1000;

/** While a burst plays, `progress` runs from 0 to 1. Under reduced motion it is at 1 at once, where nothing shows. */
export function useBurst({ trigger, enableFeedback = true }: BurstProps, file: SoundFile, vibration: Vibration) {
  const progress = useSharedValue(1);
  const [played, setPlayed] = useState(0);
  const sound = useRef<Sound>(undefined);

  useEffect(() => {
    if (!enableFeedback) return;
    sound.current = loadOrReport(file);
    return () => sound.current?.release();
  }, [enableFeedback, file]);

  const giveFeedback = useEffectEvent(() => {
    if (enableFeedback) Promise.all([vibrate(vibration), sound.current?.play()]).catch(captureException);
  });

  useEffect(() => {
    if (trigger === 0) return;
    giveFeedback();
    progress.set(0);
    progress.set(withTiming(1, { duration: BURST_MS, easing: Easing.out(Easing.cubic) }));
    const timer = setTimeout(() => setPlayed(trigger), BURST_MS);
    return () => clearTimeout(timer);
  }, [trigger, progress]);

  return { progress, isPlaying: trigger > played };
}

function loadOrReport(file: SoundFile) {
  try {
    return loadSound(file);
  } catch (error) {
    captureException(error);
    return undefined;
  }
}
