/*
 * Shows an ad in a slot of the page and reacts to taps on it. The component's type selects a
 * creative size, from which the scale and the height of the slot follow. Events of the creative
 * arrive in `onAppEvent`, which drops repeated clicks and leaves the choice of destination to
 * `handleGamAppEvent`, adding only how a merchandised page is opened from here.
 */
import { captureException, GamAd, safePush, useIsAuthenticated } from 'kad-engine';
import type { AdEvent } from 'kad-platform/mobile-ads/types';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { envConfig } from '../../../api/environment';
import { selectUserUuid } from '../../../session/selectors';
import type { FilledComponent } from '../../../shop/catalogue/pageSections';
import { useDelivery } from '../../../store';
import { useComponentNavigation } from '../../product-cards/useComponentNavigation';
import { getGamComponentConfig, getGamCustomTargeting, getGamScaleConfig } from './creatives';
import { getGamPreviousPageName } from './destinations';
import { AD_CLICK, handleGamAppEvent } from './handleGamAppEvent';

/** A creative may report one tap more than once. */
const CLICK_THROTTLE_MS = 1000;

/** An ad slot. The creative is drawn at its own size and scaled to `width`. */
export function GamAdComponent({ component, width }: { component: FilledComponent; width: number }) {
  const { componentTypeId, screenName } = component;
  const userId = useDelivery(selectUserUuid);
  const isAuthenticated = useIsAuthenticated();
  const { leaveViewAll } = useComponentNavigation();
  // A ref, since a new time needn't redraw the ad. Starting from 0 lets the first tap through.
  const lastClickAt = useRef(0);
  const config = getGamComponentConfig(componentTypeId);

  // Reporting from an effect sends one error per unsupported type instead of one per render. The
  // hook must stay above the early return, as hooks have to run in the same order at every render.
  useEffect(() => {
    if (!config) captureException(new Error(`Unsupported GAM component type: ${componentTypeId}`));
  }, [config, componentTypeId]);
  if (!config) return null;

  const onAppEvent = (event: AdEvent) => {
    // After a tap at 5000 ms, one at 5600 is dropped and one at 6000 passes. A dropped tap doesn't
    // extend the pause.
    if (event.name !== AD_CLICK || Date.now() - lastClickAt.current < CLICK_THROTTLE_MS) return;
    lastClickAt.current = Date.now();
    // A click without data opens nothing, so the view is left only when there is data.
    if (event.data) leaveViewAll();
    handleGamAppEvent(event, (page) =>
      safePush('kad-module-rushko-PagesScreen', { ...page, previousPageName: getGamPreviousPageName(screenName) }),
    );
  };

  // A transform doesn't change layout: the inner view still takes up the creative's full size. The
  // outer one therefore sets the final size, centres the creative and cuts off the overflow.
  const { creativeWidth, creativeHeight, scale, targetHeight } = getGamScaleConfig(config.size, width);
  return (
    <View testID="gam-ad-container" style={[styles.slot, { width, height: targetHeight }]}>
      <View
        testID="gam-scaled-container"
        style={{ width: creativeWidth, height: creativeHeight, transform: [{ scale }] }}
      >
        <GamAd
          componentType={config.componentType}
          sizes={[config.size]}
          unitId={envConfig.GAM_AD_UNIT_ID}
          requestOptions={{ customTargeting: getGamCustomTargeting(component, userId, isAuthenticated) }}
          onAppEvent={onAppEvent}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
