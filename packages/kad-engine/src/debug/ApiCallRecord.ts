export type TextHeaders = Record<string, string>;

/** One service call. What follows `moduleId` is known when it has ended. */
export interface ApiCallRecord {
  id: string;
  timestamp: Date;
  method: string;
  url: string;
  requestData?: unknown;
  screenName?: string;
  moduleId?: string;
  requestHeaders?: TextHeaders;
  status?: number;
  responseHeaders?: TextHeaders;
  responseData?: unknown;
  /** Milliseconds. */
  duration?: number;
  error?: string | null;
}
