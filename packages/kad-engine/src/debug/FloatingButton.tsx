/*
 * Draws a round button that can be dragged, together with the viewer and the menu it opens. The
 * position lives in shared values, which the gesture changes on the UI thread without rendering;
 * React learns only whether a finger is down, for the look. The press handlers ask the drag
 * whether the button has moved, so that letting go after a drag opens nothing.
 */
import { theme } from 'kad-ui-library';
import { Drawing, Line, magnifierLine } from 'kad-ui-library/artwork';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ApiResponseViewer } from './ApiResponseViewer';
import { apiInterceptor } from './apiInterceptor';
import { DebugMenu } from './DebugMenu';
import { buttonBounds, DEBUG_FLOATING_BUTTON_SIZE, menuPlace, START } from './place';

/**
 * The loader of this chunk takes the recorder from here, so calls are recorded by the same object
 * that the count and the viewer read.
 */
export { apiInterceptor };

/**
 * How far a finger may stray before the touch becomes a drag: a wobble of 4 still counts as a
 * press.
 */
const TAP_MAX_DISTANCE = 6;
const { white, brindleTeal } = theme.colors;

/** Floats over every screen: a press shows the recorded calls, a long one the menu. It can be dragged out of the way. */
export default function FloatingButton() {
  const window = useWindowDimensions();
  // Kept in component state only, so the button is back when it is mounted anew.
  const [isRemoved, setIsRemoved] = useState(false);
  const [isViewerShown, setIsViewerShown] = useState(false);
  // The menu's place is also its switch: undefined hides it.
  const [menu, setMenu] = useState<ReturnType<typeof menuPlace>>();
  const { gesture, place, isDragging, hasMoved, position } = useDrag(window);

  // Has to stay below the hooks, which must run in the same order at each render. It takes the
  // viewer and the menu away along with the button.
  if (isRemoved) return null;
  return (
    <>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.place, place]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Debug: API Response Viewer"
            onPress={() => !hasMoved() && !menu && setIsViewerShown(true)}
            onLongPress={() => !hasMoved() && setMenu(menuPlace(position(), window))}
            delayLongPress={500}
            style={[styles.button, isDragging && styles.dragged]}
          >
            <Drawing viewBox="0 0 24 24" width={24} height={24}>
              <Line d={magnifierLine} stroke={isDragging ? brindleTeal : white} />
            </Drawing>
            <CallCount isDragging={isDragging} />
          </Pressable>
        </Animated.View>
      </GestureDetector>
      <ApiResponseViewer isVisible={isViewerShown} onClose={() => setIsViewerShown(false)} />
      <DebugMenu place={menu} onClose={() => setMenu(undefined)} onRemove={() => setIsRemoved(true)} />
    </>
  );
}

/** The button follows the finger even while the app's own code is busy. */
function useDrag(window: { width: number; height: number }) {
  const { minX, maxX, minY, maxY } = buttonBounds(window);
  const [isDragging, setIsDragging] = useState(false);
  const x = useSharedValue(START.x);
  const y = useSharedValue(START.y);
  // Translations count from where the touch began, so each update adds to this point and not to
  // the last position, which would add the same distance twice.
  const start = useSharedValue(START);
  const hasMoved = useSharedValue(false);

  const gesture = Gesture.Pan()
    .minDistance(TAP_MAX_DISTANCE)
    .onBegin(() => {
      // This runs as the finger touches down, before it is known to be a drag. So hasMoved starts
      // out false for each touch, and the dragged look shows during a plain press too.
      start.set({ x: x.get(), y: y.get() });
      hasMoved.set(false);
      scheduleOnRN(setIsDragging, true);
    })
    .onUpdate(({ translationX, translationY }) => {
      // Updates come only after the minimum distance, which makes this flag the difference between
      // a drag and a press.
      hasMoved.set(true);
      // Held within the bounds: with a maxX of 300, a start at 280 and a move of 50, the sum of
      // 330 becomes 300.
      x.set(Math.max(minX, Math.min(maxX, start.get().x + translationX)));
      y.set(Math.max(minY, Math.min(maxY, start.get().y + translationY)));
    })
    .onFinalize(() => scheduleOnRN(setIsDragging, false));

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));
  return {
    gesture,
    place,
    isDragging,
    // Functions, because a changed shared value causes no render; the handlers must read it at the
    // moment of the press.
    hasMoved: () => hasMoved.get(),
    position: () => ({ x: x.get(), y: y.get() }),
  };
}

/** Looked up twice a second: redrawing at every call would slow down what is being watched. */
function CallCount({ isDragging }: { isDragging: boolean }) {
  const [count, setCount] = useState(apiInterceptor.getCallCount);
  useEffect(() => {
    const timer = setInterval(() => setCount(apiInterceptor.getCallCount()), 500);
    return () => clearInterval(timer);
  }, []);
  // No badge at zero. A count of 99 shows as it is, 100 as "99+", which keeps the badge small.
  if (count === 0) return null;
  return (
    <Text allowFontScaling={false} style={[styles.count, isDragging && styles.draggedCount]}>
      {count > 99 ? '99+' : count}
    </Text>
  );
}

/**
 * The count's line height of 16 is its height of 20 less the border of 2 above and below, which
 * centers the digits.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, zIndex: 9999 },
  button: {
    width: DEBUG_FLOATING_BUTTON_SIZE,
    height: DEBUG_FLOATING_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEBUG_FLOATING_BUTTON_SIZE / 2,
    backgroundColor: brindleTeal,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  dragged: {
    backgroundColor: white,
    transform: [{ scale: 1.1 }],
    shadowOpacity: 0.4,
    shadowRadius: 4.5,
    elevation: 8,
  },
  count: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 3,
    borderWidth: 2,
    borderColor: white,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#ff4444',
    color: white,
    fontSize: 10,
    fontWeight: 'bold',
    lineHeight: 16,
    textAlign: 'center',
  },
  draggedCount: { borderColor: brindleTeal },
});
