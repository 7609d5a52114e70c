/*
 * Sends two chat events, a start and a prompt, each with the caller's uuid and the same options;
 * development builds also log the start.
 */
import { logger, trackAnalyticsEvent } from 'kad-engine';
import { AnalyticsEventTypes } from '../constants';

const WITHOUT_MARKETING = { excludeInsider: true };

export function trackChatStartedEvent({ uuid }: { uuid: string }) {
  if (__DEV__) logger.debug('[ANALYTICS] chat_started', { uuid });
  trackAnalyticsEvent(AnalyticsEventTypes.CHAT_STARTED, { uuid }, WITHOUT_MARKETING);
}

export function trackChatPromptsEvent({ uuid, prompt }: { uuid: string; prompt: string }) {
  trackAnalyticsEvent(AnalyticsEventTypes.CHAT_PROMPTS, { uuid, prompt }, WITHOUT_MARKETING);
}
