export interface Device {
  /** The app's own version, such as "1.0.0". */
  version: string;
  buildNumber: string;
  bundleId: string;
  /** "android", "ios" or "web". */
  os: string;
  /** As the customer knows it: "14", "17.5". */
  osVersion: string;
  /** As the maker calls it: "Android", "iOS". */
  systemName: string;
  manufacturer: string;
  model: string;
  /** Bytes. Not every browser tells. */
  totalMemory?: number;
  /** Android only. */
  apiLevel?: number;
}
