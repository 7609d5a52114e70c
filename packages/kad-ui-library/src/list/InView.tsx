import { watchInView } from 'kad-platform/in-view';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

export interface InViewProps extends ViewProps {
  /** How much of the view must be on screen, from 0 to 1. */
  share: number;
  /** Called when the view comes into view and when it leaves. */
  onChange: (isInView: boolean) => void;
}

/** For a section of a page. The rows of a `List` are reported by its `onViewableItemsChanged`. */
export function InView({ share, onChange, ...holder }: InViewProps) {
  const view = useRef<View>(null);
  const report = useEffectEvent(onChange);

  useEffect(() => {
    if (!view.current) return undefined;
    let wasInView = false;
    return watchInView(view.current, share, (isInView) => {
      if (isInView !== wasInView) report(isInView);
      wasInView = isInView;
    });
  }, [share]);

  // Android drops a view that only lays out its children, and such a view cannot be measured.
  return <View {...holder} ref={view} collapsable={false} />;
}
