import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const REFRESH_DISTANCE = 80;
const INDICATOR_SIZE = 40;

/** react-native-web's own control does nothing. A scroll view hands itself to this one as its child. */
export function RefreshControl({ refreshing, onRefresh, tintColor, children }: RefreshControlProps) {
  const holder = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useEffectEvent(() => refreshing || onRefresh?.());

  useEffect(() => watchPulls(holder.current as unknown as HTMLElement, setPulled, () => refresh()), []);

  const progress = refreshing ? 1 : Math.min(pulled / REFRESH_DISTANCE, 1);
  return (
    <View ref={holder} style={styles.holder}>
      {children}
      {progress > 0 && (
        <View style={[styles.indicator, { opacity: progress, top: progress * (INDICATOR_SIZE + 16) - INDICATOR_SIZE }]}>
          <ActivityIndicator
            color={tintColor}
            animating={refreshing}
            hidesWhenStopped={false}
            aria-label="Refreshing"
          />
        </View>
      )}
    </View>
  );
}

/** Follows a finger or the mouse that drags downwards while the content is at its top. Returns the way to stop. */
function watchPulls(holder: HTMLElement, onPull: (distance: number) => void, onRefresh: () => void) {
  let origin: { x: number; y: number } | undefined;
  let distance = 0;
  const pointOf = (event: Event) => {
    const point = 'touches' in event ? (event as TouchEvent).touches[0] : (event as MouseEvent);
    return { x: point?.clientX ?? 0, y: point?.clientY ?? 0 };
  };

  const begin = (event: Event) => {
    origin = holder.firstElementChild?.scrollTop ? undefined : pointOf(event);
    distance = 0;
  };
  const move = (event: Event) => {
    if (!origin) return;
    const { x, y } = pointOf(event);
    // A drag that goes mainly sideways belongs to a carousel inside the list.
    distance = y - origin.y > Math.abs(x - origin.x) ? y - origin.y : 0;
    if (distance > 10) getSelection()?.removeAllRanges();
    onPull(distance);
  };
  const end = (event: Event) => {
    if (!origin) return;
    origin = undefined;
    onPull(0);
    if (distance >= REFRESH_DISTANCE && event.type !== 'touchcancel') onRefresh();
  };
  // The mouse clicks the row on which its pull ends.
  const dropClick = (event: Event) => {
    if (distance >= REFRESH_DISTANCE) event.stopPropagation();
    distance = 0;
  };

  const listening = new AbortController();
  const options = { signal: listening.signal, passive: true, capture: true };
  for (const type of ['touchstart', 'mousedown']) holder.addEventListener(type, begin, options);
  for (const type of ['touchmove', 'mousemove']) addEventListener(type, move, options);
  for (const type of ['touchend', 'touchcancel', 'mouseup']) addEventListener(type, end, options);
  holder.addEventListener('click', dropClick, options);
  return () => listening.abort();
}

const styles = StyleSheet.create({
  holder: { flex: 1, overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: INDICATOR_SIZE,
    height: INDICATOR_SIZE,
    borderRadius: INDICATOR_SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
