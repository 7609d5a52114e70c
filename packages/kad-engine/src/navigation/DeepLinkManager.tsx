import { attributionService } from 'kad-platform/attribution';
import type { ResolvedLink } from 'kad-platform/attribution/types';
import { addBreadcrumb, captureException } from 'kad-platform/crash-reporting';
import { settings } from 'kad-platform/settings';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppKeys } from '../constants';
import { engineCore } from '../core/EngineCore';
import { useStoreState } from '../store/hooks';
import { useCurrentRouteName } from './currentRoute';
import { type LinkTarget, targetOf } from './deepLinks';
import { allowedFromOutside, openFromOutside } from './openFromOutside';

const trace = (message: string, data?: Record<string, unknown>) => addBreadcrumb(message, 'DeepLinkManager', data);

/** Opens the screens that links from outside name, as soon as the customer is signed in and the app is ready. */
export function DeepLinkManager() {
  const devKey = useStoreState((state) => state.appKeys.keys?.[AppKeys.APPSFLYER_KEY]);
  const isReady = useIsReady();
  const [held, setHeld] = useState<LinkTarget>();

  const follow = useEffectEvent(({ deepLinkStatus, data }: ResolvedLink) => {
    const target = deepLinkStatus === 'FOUND' ? targetOf(data) : undefined;
    if (!target || !allowedFromOutside(target.screen, target.params)) return trace('Deeplink not found');

    const isNamed = data.moduleId && data.screenId;
    trace(isNamed ? 'Deeplink found' : 'Universal Deeplink found', { link: data.link, screen: target.screen, isReady });
    if (!isReady) return setHeld(target);
    openFromOutside(target.screen, target.params);
    trace('Deeplink navigated');
  });

  useEffect(() => {
    if (!devKey) return trace('AppsFlyer init skipped - no dev key');
    // Listen before the service starts, or the link that opened the app is missed.
    const stop = attributionService.onLink((link) => follow(link));
    startAttribution(devKey);
    return stop;
  }, [devKey]);

  useEffect(() => {
    if (!isReady || !held) return;
    trace('Deeplink delayed navigate', { screen: held.screen });
    openFromOutside(held.screen, held.params);
    setHeld(undefined);
  }, [isReady, held]);

  return null;
}

/** A link waits for the start-up and for a payment: both reset the navigator when they end, and its page would be lost. */
function useIsReady() {
  const screen = engineCore.getScreen(useCurrentRouteName());
  const isSignedIn = useStoreState((state) => state.auth.isAuthenticated);
  const areModulesReady = useStoreState((state) => state.modules.areAllModulesReady);
  return isSignedIn && areModulesReady && screen !== undefined && !screen.blocksInterruptions;
}

function startAttribution(devKey: string) {
  const { attributionAppId: appId, attributionDomain: domain } = settings;
  if (domain) {
    attributionService.setCustomDomain(domain).then(() => trace('Custom domain set successfully'), captureException);
  }
  attributionService.requestTrackingPermission().catch(captureException);
  attributionService
    .start({ devKey, appId, waitForTrackingAnswer: 60 })
    .then(() => trace('AppsFlyer initialised'), captureException);
}
