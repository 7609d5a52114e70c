import { List } from 'kad-ui-library';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { ListedSlip } from './listedSlips';
import { Slip, SlipsShimmerLoader } from './Slip';
import { HEADER_HEIGHT, SlipsAndSavingsHeader } from './SlipsAndSavingsHeader';
import type { DateRange } from './useSlips';

interface DisplaySlipsProps {
  slips: ListedSlip[];
  range: DateRange;
  isLoading: boolean;
  onClickFilterButton: () => void;
  onViewSingleSlip: (slip: ListedSlip) => void;
}

/** The header lies over the list and follows its offset through an animated value: scrolling changes no state. */
export function DisplaySlips({ slips, range, isLoading, onClickFilterButton, onViewSingleSlip }: DisplaySlipsProps) {
  const [offset] = useState(() => new Animated.Value(0));
  return (
    <>
      <SlipsAndSavingsHeader
        offset={offset}
        range={range}
        numberOfSlips={slips.length}
        onClickFilterButton={onClickFilterButton}
      />
      <List
        data={slips}
        keyExtractor={({ tranId, totalAmount }) => `${tranId}${totalAmount}`}
        renderItem={({ item }) => <Slip slip={item} onViewSingleSlip={onViewSingleSlip} />}
        ListEmptyComponent={isLoading ? <SlipsShimmerLoader /> : null}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: HEADER_HEIGHT, paddingBottom: 16 } });
