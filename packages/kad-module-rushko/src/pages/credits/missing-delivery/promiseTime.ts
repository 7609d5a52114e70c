import { pluralize } from 'kad-engine';

/** How long the search for a missing delivery may take: "45 minutes", "2 hours". */
export function beautifyDnrPromiseTime(minutes: number): string {
  if (minutes <= 60) return `${minutes} ${pluralize('minute', minutes)}`;
  const hours = Math.floor(minutes / 60);
  return `${hours} ${pluralize('hour', hours)}`;
}
