import { List } from 'kad-ui-library';
import { useState } from 'react';
import { Animated } from 'react-native';
import { TryAgain } from '../ui/TryAgain';
import type { ListedSlip } from './listedSlips';
import { Slip, SlipsShimmerLoader } from './Slip';
import { SlipsAndSavingsHeader, useHeaderHeight } from './SlipsAndSavingsHeader';
import type { DateRange } from './useSlips';

interface DisplaySlipsProps {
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
  const [offset] = useState(() => new Animated.Value(0));
  const paddingTop = useHeaderHeight();
  const missing = slips.length > 0 ? 'the names of the stores' : 'your slips';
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
        ListHeaderComponent={onRetry && <TryAgain message={`We couldn’t load ${missing}.`} onRetry={onRetry} />}
        ListEmptyComponent={isLoading ? <SlipsShimmerLoader /> : null}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop, paddingBottom: 16 }}
      />
    </>
  );
}
