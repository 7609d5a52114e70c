/** A link as the attribution service has resolved it; only "FOUND" leads anywhere. */
export interface ResolvedLink {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  data: Record<string, string>;
}

interface AttributionSettings {
  devKey: string;
  appId: string;
  /** Seconds to wait for the customer's answer to the tracking question. */
  waitForTrackingAnswer: number;
}

export interface AttributionService {
  /** Listen before the start, or the link that opened the app is missed. */
  onLink(listener: (link: ResolvedLink) => void): () => void;
  setCustomDomain(domain: string): Promise<void>;
  /** iOS only. */
  requestTrackingPermission(): Promise<void>;
  start(settings: AttributionSettings): Promise<void>;
}
