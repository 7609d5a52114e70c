import { theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** In place of a screen whose code is still on its way. Most are there at once: a flashing spinner would only disturb. */
export function Opening() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const waiting = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(waiting);
  }, []);
  return <View style={styles.opening}>{isSlow && <ActivityIndicator color={theme.colors.brindlTeal} />}</View>;
}

const styles = StyleSheet.create({
  opening: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
