/*
 * Runs three gestures side by side that write the shared values scale, x and y, which an animated
 * style turns into a transform. The offsets run from the view's centre, and each new one is
 * limited by bounded for the scale it goes with. isZoomed repeats "scale above 1" as React state,
 * because switching the drag on and setting touchAction need a render; it is updated when a tap or
 * pinch ends.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const DOUBLE_TAP_SCALE = 2.5;
const MAX_SCALE = 4;
const GLIDE = { duration: 200 };

interface ZoomableProps {
  width: number;
  height: number;
  /** A square, as wide as the view. */
  children: ReactNode;
}

/** Zooms by pinch and double tap. A drag moves a zoomed picture, and is left to the pager around it otherwise. */
export function Zoomable({ width, height, children }: ZoomableProps) {
  const [isZoomed, setIsZoomed] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  /** Keeps the picture's edges from coming into the view. */
  const bounded = (offset: number, side: number, atScale: number) => {
    'worklet';
    // The picture is square, so its width counts on both axes. In a view of 300 by 600 at scale
    // 2.5 it measures 750, leaving 225 each way across and 75 up or down. At scale 1 the room is
    // 0, which keeps it centred.
    const room = Math.max((width * atScale - side) / 2, 0);
    return Math.max(-room, Math.min(room, offset));
  };

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(20)
    .onEnd((tap) => {
      const next = scale.get() > 1 ? 1 : DOUBLE_TAP_SCALE;
      scale.set(withTiming(next, GLIDE));
      // Keeps the tapped point in place: with a width of 300 and a tap at 100, the offset is 50 *
      // 1.5 = 75. Zooming out multiplies by 0 and so returns to the centre.
      x.set(withTiming(bounded((width / 2 - tap.x) * (next - 1), width, next), GLIDE));
      y.set(withTiming(bounded((height / 2 - tap.y) * (next - 1), height, next), GLIDE));
      scheduleOnRN(setIsZoomed, next > 1);
    });

  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange, focalX, focalY }) => {
      const next = Math.max(1, Math.min(MAX_SCALE, scale.get() * scaleChange));
      // Worked out after the limit and before scale is overwritten. From 3.2, a change of 1.5 is
      // cut to 4, so growth is 1.25; at the limit it is 1, and the picture does not creep.
      const growth = next / scale.get();
      scale.set(next);
      x.set(bounded(x.get() * growth + (width / 2 - focalX) * (growth - 1), width, next));
      y.set(bounded(y.get() * growth + (height / 2 - focalY) * (growth - 1), height, next));
    })
    .onEnd(() => scheduleOnRN(setIsZoomed, scale.get() > 1));

  const drag = Gesture.Pan()
    .enabled(isZoomed)
    .minDistance(2)
    .onChange(({ changeX, changeY }) => {
      x.set(bounded(x.get() + changeX, width, scale.get()));
      y.set(bounded(y.get() + changeY, height, scale.get()));
    });

  // Moving comes before scaling in the list, so the offsets count in the view's own units, as
  // bounded expects.
  const placement = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(doubleTap, pinch, drag)} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <View collapsable={false} style={[styles.view, { width, height }]}>
        <Animated.View style={[styles.picture, placement]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  view: { justifyContent: 'center', overflow: 'hidden' },
  // A browser would start to drag the picture's file.
  picture: { pointerEvents: 'none' },
});
