import { useEffect, useState } from 'react';

/** Counts whole seconds down to 0; a second later it is over. */
export function useCountDown(from: number) {
  const [seconds, setSeconds] = useState(from);
  const [isOver, setIsOver] = useState(false);
  const [starts, setStarts] = useState(0);
  const [hasTickedAgain, setHasTickedAgain] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every start begins a fresh second
  useEffect(() => {
    const timer = setTimeout(() => (seconds > 0 ? setSeconds(seconds - 1) : setIsOver(true)), 1000);
    return () => clearTimeout(timer);
  }, [seconds, from, starts, hasTickedAgain]);

  return {
    seconds,
    setSeconds,
    isOver,
    setIsOver,
    restart: () => {
      setSeconds(from);
      setIsOver(false);
      setStarts((count) => count + 1);
    },
    /** Works once: a countdown that is over ends again a second later. */
    tickAgain: () => setHasTickedAgain(true),
  };
}
