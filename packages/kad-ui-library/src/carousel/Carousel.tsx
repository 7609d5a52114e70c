import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import { focusRing } from '../accessibility/focusRing';
import { theme } from '../theme';
import { Pagination } from './Pagination';
import { useArrowKeys } from './useArrowKeys';

export interface CarouselProps<Item> {
  data: Item[];
  renderItem?: (item: Item, index: number) => ReactNode;
  /** Seconds between automatic advances. */
  autoScrollSeconds?: number;
  width?: number;
  showPagination?: boolean;
  onIndexChange?: (index: number) => void;
  /** The dots can be pressed. */
  tappable?: boolean;
  /** A copy of the first page follows the last one. */
  shouldLoop?: boolean;
  /** The advance from the last page slides back to the first, where it would jump. */
  slidesBack?: boolean;
  /** The page that the owner wants; the reported index may be fed straight back. */
  controlledActiveIndex?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function Carousel<Item>({
  data,
  renderItem,
  autoScrollSeconds = 0,
  width: givenWidth,
  showPagination = false,
  onIndexChange,
  tappable = false,
  shouldLoop = true,
  slidesBack = false,
  controlledActiveIndex,
  style,
  accessibilityLabel = 'Pages',
  testID,
}: CarouselProps<Item>) {
  const { width: windowWidth } = useWindowDimensions();
  const width = givenWidth ?? windowWidth;
  const list = useRef<FlatList<Item>>(null);
  const current = useRef(0);
  const [dot, setDot] = useState(0);
  const [first] = useState(controlledActiveIndex ?? 0);
  const pages = shouldLoop && data.length > 1 ? [...data, ...data.slice(0, 1)] : data;

  const show = (page: number) => {
    setDot(page);
    if (page === current.current) return;
    current.current = page;
    onIndexChange?.(page);
  };
  const scrollTo = (page: number, animated = true) => {
    list.current?.scrollToOffset({ offset: page * width, animated });
    show(page);
  };

  const isOtherPage = (page: number) =>
    Number.isInteger(page) && page >= 0 && page < data.length && page !== current.current;

  const keyboard = useArrowKeys(accessibilityLabel, (step) => {
    const page = current.current + step;
    if (isOtherPage(page)) scrollTo(page);
  });
  const timer = useAdvanceTimer(data.length > 1 && !keyboard.isFocused ? autoScrollSeconds : 0, () => {
    const next = current.current + 1;
    if (next < data.length) scrollTo(next);
    else scrollTo(0, slidesBack);
  });

  const comeToRest = (offset: number) => {
    const page = Math.round(offset / width);
    if (page === data.length && page > 0) scrollTo(0, false);
    else show(page);
    timer.release();
  };
  const swipe = useSwipe({ onStart: timer.hold, onRest: comeToRest });
  // FlatList refuses a change of these two props.
  const [visibility] = useState(() => ({
    viewabilityConfig: { itemVisiblePercentThreshold: 100, waitForInteraction: true },
    onViewableItemsChanged: ({ viewableItems: [page] }: { viewableItems: ViewToken<Item>[] }) => {
      if (typeof page?.index === 'number') setDot(page.index);
    },
  }));

  const goTo = (page: number) => {
    scrollTo(page);
    timer.restart();
  };

  const follow = useEffectEvent((page: number) => isOtherPage(page) && goTo(page));
  useEffect(() => {
    if (controlledActiveIndex !== undefined) follow(controlledActiveIndex);
  }, [controlledActiveIndex]);

  return (
    <View>
      <FlatList
        ref={list}
        testID={testID && `${testID}-carousel`}
        style={[styles.list, style]}
        data={pages}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => <View style={{ width }}>{renderItem?.(item, index)}</View>}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        initialScrollIndex={first < pages.length ? first : 0}
        horizontal
        pagingEnabled
        snapToAlignment="center"
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...visibility}
        {...swipe}
        {...keyboard.props}
      />
      {/* The pages would cover a ring on the list itself. */}
      {keyboard.isFocused && <View style={styles.focusRing} />}
      {showPagination && (
        <Pagination count={data.length} selected={dot} testID={testID} onPress={tappable ? goTo : undefined} />
      )}
    </View>
  );
}

/** Ticks at an interval while it is not held; a restart begins a full period. */
function useAdvanceTimer(seconds: number, onTick: () => void) {
  const [isHeld, setIsHeld] = useState(false);
  const [starts, setStarts] = useState(0);
  const tick = useEffectEvent(onTick);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new start begins a new period.
  useEffect(() => {
    if (isHeld || seconds <= 0) return;
    const timer = setInterval(() => tick(), 1000 * seconds);
    return () => clearInterval(timer);
  }, [isHeld, seconds, starts]);
  return {
    hold: () => setIsHeld(true),
    release: () => setIsHeld(false),
    restart: () => setStarts((count) => count + 1),
  };
}

const REST_MS = 150;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Tells when the customer begins to swipe, and where the pages have come to rest. */
function useSwipe({ onStart, onRest }: { onStart: () => void; onRest: (offset: number) => void }) {
  const offset = useRef(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const keepMoving = () => clearTimeout(rest.current);
  useEffect(() => () => clearTimeout(rest.current), []);

  const restSoon = () => {
    keepMoving();
    rest.current = setTimeout(() => onRest(offset.current), REST_MS);
  };
  const moveTo = ({ nativeEvent }: ScrollEvent) => {
    offset.current = nativeEvent.contentOffset.x;
    restSoon();
  };

  // Browsers send no drag or momentum events, only touches and scrolls.
  if (Platform.OS === 'web') return { onTouchStart: onStart, onTouchEnd: restSoon, onScroll: moveTo };
  return {
    onScrollBeginDrag: () => {
      keepMoving();
      onStart();
    },
    // Pages that are let go where they belong have no momentum.
    onScrollEndDrag: moveTo,
    onMomentumScrollBegin: keepMoving,
    onMomentumScrollEnd: ({ nativeEvent }: ScrollEvent) => onRest(nativeEvent.contentOffset.x),
  };
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  focusRing: {
    ...focusRing,
    position: 'absolute',
    inset: 2,
    borderWidth: 2,
    borderColor: theme.colors.white,
    pointerEvents: 'none',
  },
});
