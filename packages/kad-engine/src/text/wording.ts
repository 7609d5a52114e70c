export const pluralize = (word: string, count: number) => (count === 1 ? word : `${word}s`);

/** A short duration as clocks show it: "04:59". */
export const clockText = (seconds: number) =>
  [Math.floor(seconds / 60) % 60, seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** A duration as it is said: "1 hour, 2 minutes and 5 seconds". */
export function toTimeString(seconds: number): string {
  const parts = [
    { unit: 'hour', value: Math.floor(seconds / 3600) },
    { unit: 'minute', value: Math.floor((seconds % 3600) / 60) },
    { unit: 'second', value: seconds % 60 },
  ]
    .filter(({ value }) => value > 0)
    .map(({ unit, value }) => `${value} ${pluralize(unit, value)}`);
  const last = parts.pop() ?? '';
  return parts.length > 0 ? `${parts.join(', ')} and ${last}` : last;
}
