import { addHours } from 'date-fns/addHours';
import { format } from 'date-fns/format';
import { set } from 'date-fns/set';
import type { CollectionCapacity } from 'kad-contracts/returns';
import { formatDateAs, hour, isToday, shortWeekday } from 'kad-engine/time';

/** An hour in which a driver can come. */
export interface OfferedSlot {
  capacityId: string;
  /** The hour at which it starts. */
  id: number;
  start: string;
  end: string;
}

function getHourWindow(day: Date, hours: number) {
  const start = set(day, { hours, minutes: 0, seconds: 0, milliseconds: 0 });
  return { start: start.toISOString(), end: addHours(start, 1).toISOString() };
}

/** In the service's order. A date without a time counts as midnight UTC. */
export const slotsOf = (capacities: CollectionCapacity[]): OfferedSlot[] =>
  capacities.flatMap(({ capacity_id: capacityId, date, collection_slots: slots }) =>
    (slots ?? []).map(({ slot }) => ({ capacityId, id: slot, ...getHourWindow(new Date(date), slot) })),
  );

/** "9-10AM" today, else "Sat 9-10AM". */
export function formatTimeWindow(start: string, end: string) {
  const window = `${hour(start)}-${formatDateAs(end, 'ha')}`;
  return isToday(start) ? window : `${shortWeekday(start)} ${window}`;
}

/** "2024-05-03T09:00:00+02:00" */
export const formatIsoWithOffset = (time: string) => format(time, "yyyy-MM-dd'T'HH:mm:ssxxx");
