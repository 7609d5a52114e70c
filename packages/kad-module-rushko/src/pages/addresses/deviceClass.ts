// No screen uses this yet.

import { device } from 'kad-platform/device';

/** How much the address screens may ask of the phone. */
const DeviceClassification = {
  Unknown: 'unknown',
  LowEnd: 'low-end',
  MidRange: 'mid-range',
  HighEnd: 'high-end',
} as const;

const GIBIBYTE = 2 ** 30;
const OLDEST_FAST_API_LEVEL = 24;

/** Only Android has an API level, and some browsers keep their memory to themselves. */
export function classifyDevice({ totalMemory, apiLevel }: Pick<typeof device, 'totalMemory' | 'apiLevel'> = device) {
  if (apiLevel !== undefined && apiLevel < OLDEST_FAST_API_LEVEL) return DeviceClassification.LowEnd;
  if (totalMemory === undefined) return DeviceClassification.Unknown;
  if (totalMemory < 2 * GIBIBYTE) return DeviceClassification.LowEnd;
  return totalMemory < 4 * GIBIBYTE ? DeviceClassification.MidRange : DeviceClassification.HighEnd;
}
