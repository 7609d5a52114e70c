import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { Sound, SoundFile } from './types';

/** Over the customer's music, and also with the silent switch on. */
const PLAYBACK = {
  playsInSilentMode: true,
  interruptionMode: 'mixWithOthers',
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
} as const;

export function loadSound(file: SoundFile): Sound {
  const player = createAudioPlayer(file);
  return {
    async play() {
      await setAudioModeAsync(PLAYBACK);
      await player.seekTo(0);
      player.play();
    },
    release: () => player.remove(),
  };
}
