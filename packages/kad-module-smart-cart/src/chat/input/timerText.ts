/** "0:07 / 0:30", and without a maximum "0:07". */
export function timerText(durationMs: number, maxDurationMs: number): string {
  'worklet';
  // Without a maximum the list has one entry, so no slash is joined; 65,000 ms reads "1:05".
  const times = maxDurationMs > 0 ? [durationMs, maxDurationMs] : [durationMs];
  return times
    .map((ms) => `${Math.floor(ms / 60_000)}:${String(Math.floor(ms / 1000) % 60).padStart(2, '0')}`)
    .join(' / ');
}
