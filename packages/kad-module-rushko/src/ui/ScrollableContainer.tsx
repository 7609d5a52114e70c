import { theme } from 'kad-ui-library';
import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

interface ScrollableContainerProps
  extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle' | 'horizontal' | 'onScroll' | 'refreshControl'> {
  backgroundColour?: string;
  scrollViewRef?: Ref<ScrollView>;
}

export function ScrollableContainer({ backgroundColour, scrollViewRef, ...scrollView }: ScrollableContainerProps) {
  return (
    <ScrollView
      {...scrollView}
      ref={scrollViewRef}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: backgroundColour || theme.colors.skyLight }}
    />
  );
}
