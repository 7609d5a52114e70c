/*
 * Places a footer under a scroll view and shows when there is more to read. Layout, content size
 * and scroll events each report one number to `measure`, which compares them and keeps a single
 * yes or no in state. That flag switches the footer's shadow and the button, whose press scrolls
 * on and so leads to new scroll events.
 */
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ChevronRight } from '../icons/arrows';
import { theme } from '../theme';

export interface ScrollViewWithFooterProps
  extends Omit<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll' | 'scrollViewRef'> {
  /** Stays in place under the content that scrolls. */
  footer: ReactNode;
  /**
   * Applied last, so it can override the raised footer's shadow as well.
   */
  footerStyle?: StyleProp<ViewStyle>;
  scrollViewRef?: RefObject<ScrollView | null>;
}

/** So little hidden content is not worth a scroll. */
const END_TOLERANCE = 24;

/** While content lies hidden below, the footer casts a shadow and carries a button that scrolls on. */
export function ScrollViewWithFooter({
  footer,
  footerStyle,
  scrollViewRef,
  ...scrollViewProps
}: ScrollViewWithFooterProps) {
  // Only a numeric `paddingBottom` counts; `paddingVertical` or a percentage leaves the tolerance
  // at 24.
  const { paddingBottom } = StyleSheet.flatten(scrollViewProps.contentContainerStyle) ?? {};
  // Padding at the end of the content is blank, so with 60 of it the hint goes once 60 or less is
  // hidden.
  const emptyEnd = Math.max(END_TOLERANCE, typeof paddingBottom === 'number' ? paddingBottom : 0);
  const ownScrollView = useRef<ScrollView>(null);
  const scrollView = scrollViewRef ?? ownScrollView;
  // Kept in a ref so that scroll events don't each cause a render, and so that the three numbers
  // can arrive in any order.
  const metrics = useRef({ height: 0, contentHeight: 0, offset: 0 });
  const [hasMoreBelow, setHasMoreBelow] = useState(false);

  // With a height of 600 and content of 1000, 400 is hidden at the top, so the hint shows; at
  // offset 380 only 20 is left and it goes. A height of 0 means the layout is not known yet.
  const measure = (changes: Partial<typeof metrics.current>) => {
    metrics.current = { ...metrics.current, ...changes };
    const { height, contentHeight, offset } = metrics.current;
    setHasMoreBelow(height > 0 && contentHeight - height - offset > emptyEnd);
  };

  // Moves on by three quarters of the visible height, 450 of 600, so the last quarter stays in
  // view for orientation.
  const scrollOn = () => scrollView.current?.scrollTo({ y: metrics.current.offset + metrics.current.height * 0.75 });

  // The own handlers and ref follow the spread, so a caller's props can't replace them and break
  // the measuring.
  return (
    <>
      <View style={styles.body}>
        <ScrollView
          {...scrollViewProps}
          ref={scrollView}
          scrollEventThrottle={50}
          onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
          onContentSizeChange={(_width, contentHeight) => measure({ contentHeight })}
          onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
        />
        {hasMoreBelow && (
          <Pressable accessibilityRole="button" accessibilityLabel="Scroll down" onPress={scrollOn} style={styles.more}>
            <View style={styles.disc}>
              <ChevronRight width={7} height={11} />
            </View>
          </Pressable>
        )}
      </View>
      <View style={[styles.footer, hasMoreBelow && styles.raisedFooter, footerStyle]}>{footer}</View>
    </>
  );
}

/**
 * The button hangs 10 over the footer, which is drawn later; the body's `zIndex` keeps it on top.
 */
const styles = StyleSheet.create({
  body: { flex: 1, zIndex: 1 },
  more: {
    position: 'absolute',
    // On the footer's edge, where it hides the least text.
    bottom: -10,
    alignSelf: 'center',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  disc: {
    width: 26,
    height: 26,
    marginBottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.colors.white,
    boxShadow: '0px 0px 6px rgba(22, 28, 35, 0.3)',
    transform: [{ rotate: '90deg' }],
  },
  footer: { backgroundColor: theme.colors.white },
  raisedFooter: { boxShadow: '0px -3px 10px rgba(22, 28, 35, 0.16)' },
});
