import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { NimbiLogo } from '../../icons/marks';
import { CloseIcon } from '../../icons/smartBasket';
import { Glow } from './Glow';

const { colors, borderRadius } = theme;
const { back, cubic, quad } = Easing;

const MARGIN_TOP = 100;
const MARGIN_BOTTOM = 16;
const HEADER_HEIGHT = 54;

/** Where the frame is free under its header, within the frame's parent. */
export const frameBody = { top: MARGIN_TOP + HEADER_HEIGHT, bottom: MARGIN_BOTTOM };

/** Every phase of the opening and the closing is a share of this time. */
const DURATION = 470;
const OPENING_MS = 1.15 * DURATION;
const CLOSING_MS = 0.85 * DURATION;

interface SmartBasketProps {
  isVisible: boolean;
  /** The close button was pressed; the frame does not hide itself. */
  onClose: () => void;
  onOpenAnimationComplete: () => void;
  onCloseAnimationComplete: () => void;
  testID?: string;
}

/** The panel behind the deck. It grows out of the corner where the button was, and shrinks back into it. */
export function SmartBasket({ isVisible, onClose, testID, ...reports }: SmartBasketProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const scaleX = useSharedValue(0);
  const scaleY = useSharedValue(0);
  const opacity = useSharedValue(0);

  const report = useEffectEvent(isVisible ? reports.onOpenAnimationComplete : reports.onCloseAnimationComplete);
  useEffect(() => {
    if (isVisible) {
      scaleX.set(withTiming(1, { duration: 0.75 * DURATION, easing: Easing.out(cubic) }));
      scaleY.set(withDelay(0.15 * DURATION, withTiming(1, { duration: DURATION, easing: Easing.out(back(1.05)) })));
      opacity.set(withTiming(1, { duration: 300, easing: Easing.out(cubic) }));
    } else {
      scaleX.set(withDelay(0.1 * DURATION, withTiming(0, { duration: 0.7 * DURATION, easing: Easing.in(cubic) })));
      scaleY.set(withTiming(0, { duration: CLOSING_MS, easing: Easing.in(cubic) }));
      opacity.set(withTiming(0, { duration: 0.6 * DURATION, easing: Easing.in(quad) }));
    }
    // By the clock: in a hidden tab no frame is drawn, and the animation would never report its end.
    const timer = setTimeout(() => report(), isVisible ? OPENING_MS : CLOSING_MS);
    return () => clearTimeout(timer);
  }, [isVisible, scaleX, scaleY, opacity]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      { scaleX: scaleX.get() },
      { scaleY: scaleY.get() },
      { translateX: width * (1 - scaleX.get()) },
      { translateY: height * (1 - scaleY.get()) },
    ],
  }));

  return (
    <Animated.View
      testID={testID}
      aria-live="polite"
      accessibilityState={{ expanded: isVisible }}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.outer, !isVisible && styles.closing, motion]}
    >
      <View style={styles.container}>
        <View style={styles.header}>
          <View style={styles.icon}>
            <NimbiLogo />
          </View>
          <CustomText value="SMART BASKET" accessibilityRole="header" style={styles.title} />
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="Close" onPress={onClose} style={styles.icon}>
            <TouchRoom />
            <CloseIcon />
          </TouchableOpacity>
        </View>
        <View style={styles.content} />
      </View>
      {width > 0 && height > 0 && <Glow width={width} height={height} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  outer: { flex: 1, marginTop: MARGIN_TOP, marginHorizontal: 25, marginBottom: MARGIN_BOTTOM },
  closing: { pointerEvents: 'none' },
  // Opaque, or the texts of Home would show through between the cards and the empty message.
  container: {
    flex: 1,
    overflow: 'hidden',
    borderRadius,
    borderWidth: 1,
    borderColor: colors.brindleTeal,
    backgroundColor: colors.charcoalbase,
  },
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    backgroundColor: `${colors.brindleTeal}D9`,
  },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    fontSize: 22,
    fontFamily: Fonts.OpenSansExtraBold800,
    color: colors.white,
    textAlign: 'center',
  },
  content: { flex: 1, opacity: 0.25, backgroundColor: colors.brindleTeal },
});
