import { theme } from 'kad-ui-library';
import { type ReactNode, type Ref, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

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
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = () => {
    if (!onRefresh) return;
    setIsRefreshing(true);
    onRefresh();
    setTimeout(() => setIsRefreshing(false), SPINNER_MS);
  };
  return (
    <ScrollView
      ref={scrollViewRef}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={{ backgroundColor: backgroundColour ?? theme.colors.raDerizuMidnight }}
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
