import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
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
  const [first] = useState(controlledActiveIndex && controlledActiveIndex < data.length ? controlledActiveIndex : 0);
  const [start] = useState({ x: first * width, y: 0 });
  const scrollView = useRef<ScrollView>(null);
  const current = useRef(first);
  const [dot, setDot] = useState(first);
  const pages = shouldLoop && data.length > 1 ? [...data, ...data.slice(0, 1)] : data;

  const show = (page: number) => {
    setDot(page);
    if (page === current.current) return;
    current.current = page;
    onIndexChange?.(page);
  };
  const scrollTo = (page: number, animated = true) => {
    scrollView.current?.scrollTo({ x: page * width, animated });
    show(page);
  };

  // Browsers know no `contentOffset`.
  useLayoutEffect(() => {
    if (Platform.OS === 'web' && start.x) scrollView.current?.scrollTo({ ...start, animated: false });
  }, [start]);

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
      <ScrollView
        ref={scrollView}
        testID={testID && `${testID}-carousel`}
        style={[styles.list, style]}
        contentOffset={start}
        horizontal
        pagingEnabled
        snapToAlignment="center"
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...swipe}
        {...keyboard.props}
      >
        {pages.map((item, index) => (
          <View key={index} style={{ width }}>
            {renderItem?.(item, index)}
          </View>
        ))}
      </ScrollView>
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

  // Browsers send no drag or momentum events, only touches, the mouse and scrolls.
  if (Platform.OS === 'web') {
    const hold = { onTouchStart: onStart, onMouseDown: onStart };
    return { ...hold, onTouchEnd: restSoon, onMouseUp: restSoon, onScroll: moveTo };
  }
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
