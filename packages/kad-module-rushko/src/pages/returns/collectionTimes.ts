import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { subHours } from 'date-fns/subHours';
import type { AnyCollectionSlot } from 'kad-contracts/returns';
import { getTime, hour, hourWithHalfOfDay, shortWeekday, weekday } from 'kad-engine/time';

/** Milliseconds since the epoch, as all times of the returns service. */
export interface CollectionSlot {
  start: number;
  end: number;
}

const isTime = (time?: number | null): time is number => !!time && time > 0 && !Number.isNaN(new Date(time).getTime());

export function normalizeCollectionSlot(slot?: AnyCollectionSlot | null): CollectionSlot | undefined {
  const [start, end] = [slot?.start ?? slot?.Start, slot?.end ?? slot?.End];
  return typeof start === 'number' && typeof end === 'number' ? { start, end } : undefined;
}

export const resolveReturnEtaTimestamp = (eta?: number | null, slot?: CollectionSlot) =>
  isTime(eta) ? eta : slot?.end;

/** "ETA Tue, 9:05 AM". Only a later day is named. */
export function formatReturnTimestamp(time?: number | null, { prefix }: { prefix?: string } = {}) {
  if (!isTime(time)) return undefined;
  const day = differenceInCalendarDays(time, Date.now()) > 0 && `${shortWeekday(time)},`;
  return [prefix, day, getTime(time)].filter(Boolean).join(' ');
}

/** "9-11 AM" and its day; a day that has passed is not named. */
export function getReturnCollectionSlotDisplay(
  slot?: CollectionSlot,
  { sameDayLabel, fullWeekday }: { sameDayLabel?: string; fullWeekday?: boolean } = {},
): { dayLabel?: string; timeRange: string } | undefined {
  if (!slot || !isTime(slot.start) || !isTime(slot.end)) return undefined;
  const timeRange = `${hour(slot.start)}-${hourWithHalfOfDay(slot.end)}`;
  const days = differenceInCalendarDays(slot.start, Date.now());
  if (days < 0) return { timeRange };
  const dayName = fullWeekday ? weekday : shortWeekday;
  return { dayLabel: days === 0 ? sameDayLabel : dayName(slot.start), timeRange };
}

/** "Thu 9-10 AM" */
export function formatReturnCollectionSlot(slot?: CollectionSlot) {
  const display = getReturnCollectionSlotDisplay(slot);
  return display && [display.dayLabel, display.timeRange].filter(Boolean).join(' ');
}

/** "Thu, 9-10 AM". Only a later day is named. */
export function formatInProgressEtaFromSlot(slot?: CollectionSlot) {
  const display = getReturnCollectionSlotDisplay(slot);
  return display && [display.dayLabel, display.timeRange].filter(Boolean).join(', ');
}

/** The hour that ends at this time. */
export const formatInProgressEtaFromEta = (end?: number) =>
  isTime(end) ? formatInProgressEtaFromSlot({ start: +subHours(end, 1), end }) : undefined;
