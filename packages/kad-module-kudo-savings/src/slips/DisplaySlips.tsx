/*
 * Shows the slips in a list beneath a folding header. The list writes its scroll offset into one
 * animated value, and the header derives its movements from it. `onRetry` marks a failure: with
 * slips on show it offers to load the store names again, without them it replaces the whole list
 * content.
 */
import { CouldNotLoad } from 'kad-engine';
import { List } from 'kad-ui-library';
import { useState } from 'react';
import { Animated } from 'react-native';
import { TryAgain } from '../ui/TryAgain';
import type { ListedSlip } from './listedSlips';
import { Slip, SlipsShimmerLoader } from './Slip';
import { SlipsAndSavingsHeader, useHeaderHeight } from './SlipsAndSavingsHeader';
import type { DateRange } from './useSlips';

interface DisplaySlipsProps {
  /**
   * While this is empty the header gets no count, as 0 is passed on as undefined.
   */
  slips: ListedSlip[];
  range: DateRange;
  isLoading: boolean;
  /** Only after the slips or their stores failed to load. */
  onRetry?: () => void;
  onClickFilterButton: () => void;
  onViewSingleSlip: (slip: ListedSlip) => void;
}

/** The header lies over the list and follows its offset through an animated value: scrolling changes no state. */
export function DisplaySlips({ slips, range, isLoading, onRetry, ...actions }: DisplaySlipsProps) {
  const { onClickFilterButton, onViewSingleSlip } = actions;
  // The initialiser runs once, so every render shares one value. A new one per render would unfold
  // the header again until the next scroll event.
  const [offset] = useState(() => new Animated.Value(0));
  // The header takes no room in the layout, so the list must begin this far down or its first rows
  // would lie under the header.
  const paddingTop = useHeaderHeight();
  return (
    <>
      <SlipsAndSavingsHeader
        offset={offset}
        range={range}
        numberOfSlips={slips.length || undefined}
        onClickFilterButton={onClickFilterButton}
      />
      <List
        data={slips}
        keyExtractor={({ tranId, totalAmount }) => `${tranId}${totalAmount}`}
        renderItem={({ item }) => <Slip slip={item} onViewSingleSlip={onViewSingleSlip} />}
        ListHeaderComponent={
          onRetry && slips.length > 0 ? (
            <TryAgain message="We couldn’t load the names of the stores." onRetry={onRetry} />
          ) : null
        }
        ListEmptyComponent={<WithoutSlips isLoading={isLoading} onRetry={onRetry} />}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop, paddingBottom: 16 }}
      />
    </>
  );
}

/**
 * Fills an empty list. A failure goes first, so it stays on show even if `isLoading` is true; with
 * neither, nothing is drawn.
 */
function WithoutSlips({ isLoading, onRetry }: Pick<DisplaySlipsProps, 'isLoading' | 'onRetry'>) {
  if (onRetry) return <CouldNotLoad message="We couldn’t load your slips." onRetry={onRetry} />;
  return isLoading && <SlipsShimmerLoader />;
}
