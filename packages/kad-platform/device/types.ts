export interface Device {
  /** The app's own version, such as "1.0.0". */
  version: string;
  buildNumber: string;
  bundleId: string;
  /** "android", "ios" or "web". */
  os: string;
  osVersion: string;
  /** As the maker calls it: "Android", "iOS". */
  systemName: string;
  manufacturer: string;
  model: string;
}
