import { theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Shows while a screen's code loads. It waits first: most screens load at once, and a spinner would only flash. */
export function DelayedSpinner() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.container}>{isSlow && <ActivityIndicator color={theme.colors.brindlTeal} />}</View>;
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
