import { useIsFocused } from '@react-navigation/native';
import { useIsFirstPageShown } from 'kad-engine';
import { Carousel, useReducedMotion } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { FilledComponent } from '../../../shop/catalogue/pageSections';
import { getCarouselHeight } from '../../../shop/catalogue/sectionSizes';
import { SCREEN_WIDTH } from '../../../ui/screenSize';

export interface SlidingSectionProps {
  components: FilledComponent[];
  /** On one slide; 0 or nothing puts all on one. */
  numberOfComponentsToShow?: number;
  autoScrollSeconds?: number;
  /** Only the first slide is drawn: the rest waits behind "View All". */
  viewAll?: boolean;
}

interface AutoscrollCarouselProps extends SlidingSectionProps {
  getItem: (slide: FilledComponent[]) => ReactNode;
  width?: number;
  shouldShowPagination?: boolean;
  /** As high as the tallest slide, in place of the height of the components' type. */
  dynamicHeight?: boolean;
}

/** Components in slides, which turn by themselves while their screen is in front. */
export function AutoscrollCarousel({
  components,
  numberOfComponentsToShow,
  autoScrollSeconds,
  viewAll,
  getItem,
  width = SCREEN_WIDTH,
  shouldShowPagination = true,
  dynamicHeight = false,
}: AutoscrollCarouselProps) {
  const isFocused = useIsFocused();
  const isReduced = useReducedMotion();
  const isFirstPageShown = useIsFirstPageShown();
  const perSlide = Math.max(numberOfComponentsToShow || components.length, 1);
  const shown = viewAll ? components.slice(0, perSlide) : components;
  const slides = Array.from({ length: Math.ceil(shown.length / perSlide) }, (_, index) =>
    shown.slice(index * perSlide, (index + 1) * perSlide),
  );
  const minHeight = dynamicHeight ? undefined : getCarouselHeight(shown[0]?.componentTypeId, shown.length, perSlide);
  const renderSlide = (slide: FilledComponent[], index: number) => (
    <View testID={dynamicHeight ? `carousel-slide-${index}` : undefined}>
      {(index === 0 || isFirstPageShown) && getItem(slide)}
    </View>
  );

  return (
    <View testID="autoscroll-carousel-container" style={{ width, minHeight }}>
      {slides.length > 1 ? (
        <Carousel
          key={slides.length}
          data={slides}
          renderItem={renderSlide}
          width={width}
          shouldLoop={false}
          slidesBack
          showPagination={shouldShowPagination}
          autoScrollSeconds={isFocused && !isReduced ? (autoScrollSeconds ?? 0) : 0}
        />
      ) : (
        renderSlide(shown, 0)
      )}
    </View>
  );
}
