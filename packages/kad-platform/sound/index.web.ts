import type { Sound, SoundFile } from './types';

/** A browser blocks sounds before the first tap, and aborts one that is released while it starts. */
const HARMLESS = ['NotAllowedError', 'AbortError'];

export function loadSound(file: SoundFile): Sound {
  const audio = new Audio(String(file));
  return {
    async play() {
      audio.currentTime = 0;
      await audio.play().catch((error: Error) => {
        if (!HARMLESS.includes(error.name)) throw error;
      });
    },
    release: () => audio.pause(),
  };
}
