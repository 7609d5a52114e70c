import { analytics, attribution, marketing } from 'kad-platform/analytics';
import { prefixKeys, stringifyFirebaseValues, typedParameters } from './eventShapes';
import { type EventProperties, maskPersonalValues } from './maskPersonalValues';

interface TrackingOptions {
  excludeAppsflyer?: unknown;
  excludeFirebase?: unknown;
  excludeInsider?: unknown;
}

/** Sends an event to the three services, one after another. A failure skips the services after it, and is not reported. */
export async function trackAnalyticsEvent(
  name: string,
  properties?: EventProperties,
  options: TrackingOptions = {},
): Promise<void> {
  try {
    const masked = properties && maskPersonalValues(properties);
    if (shouldInclude(options.excludeAppsflyer)) {
      await attribution.logEvent(`af_${name}`, masked && prefixKeys(masked));
    }
    if (shouldInclude(options.excludeFirebase)) {
      await analytics.logEvent(name, stringifyFirebaseValues(masked ?? {}));
    }
    if (shouldInclude(options.excludeInsider)) trackInsiderEvent(name, masked);
  } catch {
    // Analytics must never break what the customer is doing.
  }
}

/** Anything but nothing or false leaves the service out, 0 and "" too. */
export const shouldInclude = (exclude: unknown) => exclude === undefined || exclude === null || exclude === false;

const trackInsiderEvent = (name: string, properties?: EventProperties) =>
  marketing.logEvent(name, properties && typedParameters(properties));

interface TrackedPress {
  onPress?: () => void;
  eventType: string;
  eventProps?: EventProperties;
  options?: TrackingOptions;
}

/** A press handler that reports the press and doesn't wait for it. Nothing uses it yet. */
export const withEventTracking =
  ({ onPress, eventType, eventProps, options }: TrackedPress) =>
  () => {
    trackAnalyticsEvent(eventType, eventProps, options);
    onPress?.();
  };

export function handleCartEventTracking(name: string, properties: EventProperties = {}, options?: TrackingOptions) {
  trackAnalyticsEvent(name, properties, options);
}

export const handleOpenAppEventTracking = handleCartEventTracking;

export function handleOnboardingEventTracking(name: string, properties: EventProperties = {}) {
  trackAnalyticsEvent(name, properties);
}
