import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { FocusAwareStatusBar, lazyView } from 'kad-engine';
import type { HomeScreenHeaderProps } from './HomeScreenHeader';

const HomeScreenHeader = lazyView(async () => (await import('./HomeScreenHeader')).HomeScreenHeader);

/** `HomeScreenHeader` for a row's `header` option; its code loads with the screen's. */
export const loyaltyHeader = (overrides?: Partial<HomeScreenHeaderProps>) => (props: NativeStackHeaderProps) => (
  <>
    <FocusAwareStatusBar barStyle="light-content" />
    <HomeScreenHeader {...props} {...overrides} />
  </>
);
