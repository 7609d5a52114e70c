/*
 * Makes any component pressable, whatever is drawn inside it. A press sends an analytics event,
 * records the visit for marketing and then navigates, in that order.
 */
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { trackAnalyticsEvent } from 'kad-engine';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { visitListingPage } from '../../../shop/catalogue/marketing';
import { useComponentNavigation } from '../../product-cards/useComponentNavigation';

interface TileProps extends Pick<TouchableOpacityProps, 'children' | 'style'> {
  component: MerchandisedComponent;
  /** Added to the event of a press. */
  eventProps?: Record<string, string>;
}

/** Reports a press and follows the component's link. */
export function Tile({ component, eventProps, ...look }: TileProps) {
  const { goToScreen } = useComponentNavigation();
  const { id, screenId, componentTypeId, displayName, name, link } = component;

  // `eventProps` is spread last into the event, so a caller's field replaces one of the same name.
  const open = () => {
    // Without a link a press does nothing and is not reported either.
    if (!link) return;
    trackAnalyticsEvent(AnalyticsEventTypes.CONTENT_VIEW, {
      uuid: customerOfEvent().uuid,
      content_id: componentTypeId ?? '',
      content_type: displayName ?? '',
      component_id: id,
      screen_id: screenId,
      ...eventProps,
    });
    // A dash keeps the place of a missing part, so the path has two parts in either case.
    visitListingPage([componentTypeId || '-', displayName || '-']);
    goToScreen(component);
  };

  // `look` brings the children and the style.
  return (
    <TouchableOpacity
      {...look}
      accessibilityRole="button"
      accessibilityLabel={displayName || name}
      activeOpacity={0.7}
      onPress={open}
    />
  );
}
