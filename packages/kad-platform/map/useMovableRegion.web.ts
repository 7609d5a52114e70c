import { type PointerEvent, useEffect, useRef, useState, type WheelEvent } from 'react';
import { type Point, projectionOf, type Size } from './projection';
import type { MapSettings, Region } from './types';

/** Cape Town; shown when the caller names no region. */
const SOMEWHERE: Region = { latitude: -33.92, longitude: 18.42, latitudeDelta: 0.05, longitudeDelta: 0.05 };

/** What the map shows: the caller's region, moved by dragging, pinching and the mouse wheel. */
export function useMovableRegion(settings: MapSettings, size: Size) {
  const { region: wanted, initialRegion, onRegionChangeComplete, scrollEnabled = true } = settings;
  const [region, setRegion] = useState(wanted ?? initialRegion ?? SOMEWHERE);
  const [animatedRegion, setAnimatedRegion] = useState<Region>();
  const fingers = useRef(new Map<number, Point>());
  const wheelEnd = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = wanted ?? {};
  useEffect(() => {
    if (latitude === undefined || longitude === undefined || !latitudeDelta || !longitudeDelta) return;
    setRegion({ latitude, longitude, latitudeDelta, longitudeDelta });
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  const moveTo = (next: Region, isAnimated = false) => {
    setRegion(next);
    if (isAnimated) setAnimatedRegion(next);
    onRegionChangeComplete?.(next, { isGesture: false });
  };

  const drag = (event: PointerEvent) => {
    const before = fingers.current.get(event.pointerId);
    if (!before || !scrollEnabled) return;
    const now = { x: event.clientX, y: event.clientY };
    const other = [...fingers.current].find(([id]) => id !== event.pointerId)?.[1];
    fingers.current.set(event.pointerId, now);
    setRegion((shown) =>
      other ? zoom(shown, distance(before, other) / distance(now, other)) : pan(shown, before, now),
    );
  };

  const pan = (shown: Region, from: Point, to: Point): Region => {
    const middle = { x: size.width / 2 + from.x - to.x, y: size.height / 2 + from.y - to.y };
    return { ...shown, ...projectionOf(shown, size).toCoordinate(middle) };
  };

  const release = (event: PointerEvent) => {
    if (fingers.current.delete(event.pointerId) && scrollEnabled && fingers.current.size === 0) {
      onRegionChangeComplete?.(region, { isGesture: true });
    }
  };

  const turnWheel = (event: WheelEvent) => {
    if (!scrollEnabled) return;
    const next = zoom(region, event.deltaY > 0 ? 1.15 : 1 / 1.15);
    setRegion(next);
    clearTimeout(wheelEnd.current);
    wheelEnd.current = setTimeout(() => onRegionChangeComplete?.(next, { isGesture: true }), 200);
  };

  return {
    region,
    /** What a finger moves follows it at once. */
    isAnimated: region === animatedRegion,
    moveTo,
    gestures: {
      onPointerDown: (event: PointerEvent) => {
        fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
        event.currentTarget.setPointerCapture(event.pointerId);
      },
      onPointerMove: drag,
      onPointerUp: release,
      onPointerCancel: release,
      onWheel: turnWheel,
    },
  };
}

const distance = (a: Point, b: Point) => Math.max(1, Math.hypot(a.x - b.x, a.y - b.y));

const zoom = (region: Region, factor: number): Region => ({
  ...region,
  latitudeDelta: Math.min(20, Math.max(0.0005, region.latitudeDelta * factor)),
  longitudeDelta: Math.min(20, Math.max(0.0005, region.longitudeDelta * factor)),
});
