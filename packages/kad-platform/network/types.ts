/** Null stands for "not known yet". */
export interface NetworkStatus {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  /** "wifi", "cellular", "none", … */
  type: string;
  ipAddress: string;
}
