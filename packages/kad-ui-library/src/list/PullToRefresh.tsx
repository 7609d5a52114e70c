import { RefreshControl } from 'kad-platform/pull-to-refresh';
import { useState } from 'react';
import type { ViewProps } from 'react-native';
import { theme } from '../theme';

interface PullToRefreshProps extends Pick<ViewProps, 'children' | 'style'> {
  /** The indicator shows until the returned promise has settled. */
  onRefresh: () => unknown;
}

/** The `refreshControl` of a scroll view. On Android and in a browser the scroll view becomes its child. */
export function PullToRefresh({ onRefresh, ...scrollView }: PullToRefreshProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = () => {
    setIsRefreshing(true);
    Promise.resolve()
      .then(onRefresh)
      .finally(() => setIsRefreshing(false));
  };

  return (
    <RefreshControl
      {...scrollView}
      refreshing={isRefreshing}
      onRefresh={refresh}
      tintColor={theme.colors.brindleDark}
      colors={[theme.colors.brindleDark]}
    />
  );
}
