/*
 * Lays content on a panel with rounded top corners, over a dark ground that shows in the corners.
 * The panel is built once and then put either into a scroll view or, for content that scrolls
 * itself or not at all, into a plain view. Loading replaces the children in both cases, so they
 * are unmounted and lose their local state.
 */
import { dismissingByDrag, theme } from 'kad-ui-library';
import type { ComponentProps, ReactNode, Ref } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

/**
 * These few props are handed on to the scroll view as they are; its other settings are fixed
 * below.
 */
interface CurvedPageContentContainerProps
  extends Pick<
    ComponentProps<typeof ScrollView>,
    'onScroll' | 'onContentSizeChange' | 'onLayout' | 'automaticallyAdjustKeyboardInsets'
  > {
  children?: ReactNode;
  backgroundColour?: string;
  /** A spinner in place of the content. */
  loading?: boolean;
  /**
   * With this set, the ref and the scroll props have no effect, as no scroll view is drawn.
   */
  isNotScrollView?: boolean;
  scrollViewRef?: Ref<ScrollView>;
}

/** A page with rounded top corners on the dark background. */
export function CurvedPageContentContainer({
  children,
  backgroundColour = theme.colors.skyLight,
  loading = false,
  isNotScrollView = false,
  scrollViewRef,
  ...scrolling
}: CurvedPageContentContainerProps) {
  const body = (
    <View style={[styles.body, { backgroundColor: backgroundColour }]}>
      {loading ? (
        <View style={styles.loading}>
          <ActivityIndicator color={theme.colors.black} />
        </View>
      ) : (
        children
      )}
    </View>
  );
  // A list inside needs this form: a virtualized list within a scroll view of the same direction
  // can't tell which rows are visible.
  if (isNotScrollView) return <View style={styles.ground}>{body}</View>;
  return (
    <ScrollView
      {...scrolling}
      ref={scrollViewRef}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissingByDrag}
      style={styles.ground}
      contentContainerStyle={styles.content}
    >
      {body}
    </ScrollView>
  );
}

/**
 * The content grows to at least the height of the screen, so a short page still covers the ground
 * down to the bottom. Hiding the overflow cuts the children off at the rounded corners.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: theme.colors.charcoalbase },
  content: { flexGrow: 1 },
  body: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
