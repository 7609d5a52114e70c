import { dismissingByDrag, PullToRefresh, theme } from 'kad-ui-library';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface PageContentContainerProps {
  children?: ReactNode;
  backgroundColour?: string;
  scrollViewRef?: Ref<ScrollView>;
  onRefresh?: () => void;
}

const SPINNER_MS = 2000;

/** A scrolling page that can be pulled down to load again. */
export function PageContentContainer({
  children,
  backgroundColour,
  scrollViewRef,
  onRefresh,
}: PageContentContainerProps) {
  const refresh = async () => {
    if (!onRefresh) return;
    onRefresh();
    await new Promise((resolve) => setTimeout(resolve, SPINNER_MS));
  };
  return (
    <ScrollView
      ref={scrollViewRef}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissingByDrag}
      style={{ backgroundColor: backgroundColour ?? theme.colors.charcoalbase }}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.body, { backgroundColor: backgroundColour ?? theme.colors.skyLight }]}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  body: { flex: 1, paddingTop: 13.7 },
});
