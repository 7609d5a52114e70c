import { useLayoutEffect, useRef } from 'react';
import { cameraAt, cameraOf, differenceOf, extend, type Flight, pointIn, restOf, seenPartOf } from './flight';
import type { Projection, Size } from './projection';
import type { Coordinate } from './types';

/** The map is drawn this far beyond its edges, for the camera to glide over. */
export const OVERSCAN = 80;

/** Drivers report every two seconds: a marker that takes as long never stands still. */
const MARKER_MS = 2000;
const CAMERA_MS = 250;
const KEYFRAMES = 16;
/** From a marker's middle to its edge. */
const MARKER_ROOM = 24;

interface Picture {
  projection: Projection;
  size: Size;
  isCameraAnimated: boolean;
  positions: Coordinate[];
  route: Coordinate[];
}

/**
 * React draws each picture as it ends. This has the browser play the way there from what was showing, without any
 * script between two pictures. It gives the refs of what moves.
 */
export function useGlide({ projection, size, isCameraAnimated, positions, route }: Picture) {
  const ground = useRef<HTMLDivElement>(null);
  const trail = useRef<SVGPolylineElement>(null);
  const markerLayer = useRef<HTMLDivElement>(null);
  const last = useRef<{ flight: Flight; route: Coordinate[]; clock?: Animation }>(undefined);

  useLayoutEffect(() => {
    const to = cameraOf(projection);
    const before = last.current;
    const isAtRest = !before || matchMedia('(prefers-reduced-motion: reduce)').matches;
    const share = before?.clock?.effect?.getComputedTiming().progress ?? 1;

    const shown = !isAtRest && isCameraAnimated ? cameraAt(before.flight, share) : to;
    const from = differenceOf(shown, to, size).gap <= OVERSCAN ? shown : to;
    // Markers are told apart by their place in the list, which holds only while the list keeps its length.
    const wholeWays = positions.map((position, index) =>
      isAtRest || before.flight.ways.length !== positions.length
        ? [position]
        : extend(restOf(before.flight.ways[index] ?? [], share), position, before.route),
    );
    // When the view has to jump, a marker enters it at the edge: the way up to there would pass unseen.
    const isSeen = (each: Coordinate) => {
      const { x, y } = pointIn(to, each);
      return Math.min(x, y, size.width - x, size.height - y) >= MARKER_ROOM;
    };
    const ways = from === shown ? wholeWays : wholeWays.map((way) => seenPartOf(way, isSeen));
    const flight = { from, to, ways };
    const travelled = ways.find((way) => way.length > 1);
    const timing = { duration: travelled ? MARKER_MS : CAMERA_MS };

    const { shift, scale } = differenceOf(from, to, size);
    const transform = [`translate(${shift.x}px, ${shift.y}px) scale(${scale.x}, ${scale.y})`, 'none'];
    const clock = play(ground.current, { transform }, timing);
    ways.forEach((way, index) => {
      play(markerLayer.current?.children[index], { translate: offsetsAlong(flight, way) }, timing);
    });

    // The route already begins at the new position: the stretch up to it is drawn too, and shrinks under the marker.
    const stretch = route.length && travelled ? travelled.map((each) => pointIn(to, each)) : [];
    trail.current?.setAttribute('points', stretch.map(({ x, y }) => `${x},${y}`).join(' '));
    play(trail.current, { strokeDashoffset: [0, -1] }, timing);

    last.current = { flight, route, clock };
  }, [projection, size, isCameraAnimated, positions, route]);

  return { ground, trail, markerLayer };
}

function play(element: Element | null | undefined, keyframes: PropertyIndexedKeyframes, timing: EffectTiming) {
  for (const running of element?.getAnimations() ?? []) running.cancel();
  return element?.animate(keyframes, timing);
}

/** How far a marker is from where it ends, at even steps of the flight. */
function offsetsAlong(flight: Flight, way: Coordinate[]) {
  const pointAt = (share: number) =>
    restOf(way, share)
      .slice(0, 1)
      .map((each) => pointIn(cameraAt(flight, share), each));
  const [end = { x: 0, y: 0 }] = pointAt(1);
  return Array.from({ length: KEYFRAMES + 1 }, (_, index) => pointAt(index / KEYFRAMES))
    .flat()
    .map(({ x, y }) => `${x - end.x}px ${y - end.y}px`);
}
