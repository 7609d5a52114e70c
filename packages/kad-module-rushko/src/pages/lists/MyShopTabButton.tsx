/*
 * The My Shop tab's button, which counts presses that lead to the tab.
 */
import type { TabButtonProps } from 'kad-engine';
import { BottomTabId, TabButton, trackAnalyticsEvent } from 'kad-engine';
import { AnalyticsEventTypes } from '../../analytics/constants';
import { MyShopIcon } from '../../icons/tabIcons';
import { deliveryState } from '../../store';

export function MyShopTabButton({ isFocused, onPress }: TabButtonProps) {
  const press = () => {
    const uuid = deliveryState().user.user?.uuid ?? '';
    // A press on the tab that is already open is not counted, but still reaches `onPress`.
    if (!isFocused) trackAnalyticsEvent(AnalyticsEventTypes.MYSHOP_CLICKS, { uuid });
    onPress();
  };
  return <TabButton title={BottomTabId.MyShop} Icon={MyShopIcon} isFocused={isFocused} onPress={press} />;
}
