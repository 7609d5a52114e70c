import type { TabButtonProps } from 'kad-engine';
import { BottomTabId, TabButton, trackAnalyticsEvent } from 'kad-engine';
import { AnalyticsEventTypes } from '../constants/analytics';
import { MyShopIcon } from '../icons/tabIcons';
import { rushkoState } from '../store/access';

export function MyShopTabButton({ isFocused, onPress }: TabButtonProps) {
  const press = () => {
    const uuid = rushkoState()?.userStoreState.data.user?.uuid ?? '';
    if (!isFocused) trackAnalyticsEvent(AnalyticsEventTypes.MYSHOP_CLICKS, { uuid });
    onPress();
  };
  return <TabButton title={BottomTabId.MyShop} Icon={MyShopIcon} isFocused={isFocused} onPress={press} />;
}
