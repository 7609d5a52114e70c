/*
 * Drives one swipeable row. A single shared offset, zero or negative, moves the row and shows the
 * chip; the pan gesture writes it during a drag, and springs take it to rest after release. The
 * parent owns `isOpen` and hears of changes through the callbacks.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { REVEAL_WIDTH, resolveSwipeOutcome } from './rules';

const REVEAL_GAP = 16;
const CHIP_REVEAL_THRESHOLD = 8;
const AUTO_DISMISS_WIDTH_RATIO = 0.5;
const SETTLE_SPRING = { mass: 1, damping: 30, stiffness: 250, overshootClamping: true };
const DISMISS_SPRING = { mass: 1, damping: 22, stiffness: 240, overshootClamping: true };

export interface RowSwipe {
  isOpen: boolean;
  onSwipeStart: () => void;
  onOpenChange: (isOpen: boolean) => void;
  onDismiss: () => void;
}

/** The drag, its outcome and the springs run on the animation thread; only the three callbacks leave it. */
export function useRowSwipe({ isOpen, onSwipeStart, onOpenChange, onDismiss }: RowSwipe) {
  const { width } = useWindowDimensions();
  const rowOffsetX = useSharedValue(0);
  const offsetAtDragStart = useSharedValue(0);
  const revealWidth = useSharedValue(REVEAL_WIDTH);
  const wasDragged = useSharedValue(false);

  // Closes the row when the parent says so, for instance because another row was touched. Opening
  // is not mirrored here: the release or `open()` moves the row first and then reports.
  useEffect(() => {
    if (!isOpen) rowOffsetX.set(withSpring(0, SETTLE_SPRING));
  }, [isOpen, rowOffsetX]);

  const pan = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-12, 12])
    .onBegin(() => wasDragged.set(false))
    .onStart(() => {
      wasDragged.set(true);
      offsetAtDragStart.set(rowOffsetX.get());
      scheduleOnRN(onSwipeStart);
    })
    .onUpdate(({ translationX }) => {
      // Keeps the row between its resting place and one full width to the left. At a width of 390,
      // a start of -148 and a drag of +200 give 52, held at 0.
      rowOffsetX.set(Math.min(0, Math.max(-width, offsetAtDragStart.get() + translationX)));
    })
    .onEnd(({ velocityX: velocity }) => {
      const outcome = resolveSwipeOutcome({
        releaseOffsetX: rowOffsetX.get(),
        offsetAtDragStart: offsetAtDragStart.get(),
        releaseVelocityX: velocity,
        autoDismissThreshold: width * AUTO_DISMISS_WIDTH_RATIO,
      });
      if (outcome === 'dismiss') {
        rowOffsetX.set(
          withSpring(-width, { ...DISMISS_SPRING, velocity }, (isFinished) => {
            // An interrupted spring, as when the row is caught again, must not dismiss it.
            if (isFinished) scheduleOnRN(onDismiss);
          }),
        );
        return;
      }
      // Springs home even on "closed", since the effect does not run again if `isOpen` was already
      // false.
      rowOffsetX.set(withSpring(outcome === 'open' ? -revealWidth.get() : 0, { ...SETTLE_SPRING, velocity }));
      scheduleOnRN(onOpenChange, outcome === 'open');
    });

  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: rowOffsetX.get() }] }));
  const chipStyle = useAnimatedStyle(() => ({ opacity: rowOffsetX.get() < -CHIP_REVEAL_THRESHOLD ? 1 : 0 }));

  return {
    pan,
    rowStyle,
    chipStyle,
    // A chip of 100 leaves the row standing 116 to the left from the next opening on.
    setChipWidth: (chipWidth: number) => revealWidth.set(chipWidth + REVEAL_GAP),
    /** Whether the last touch was a drag; it says so only once. */
    takeDrag() {
      // Set when a pan activates and cleared when the next touch begins, so a press handler can
      // tell a swipe's end from a tap.
      const isDrag = wasDragged.get();
      wasDragged.set(false);
      return isDrag;
    },
    open() {
      rowOffsetX.set(withSpring(-revealWidth.get(), SETTLE_SPRING));
      onOpenChange(true);
    },
  };
}
