import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { ScreenHeader, theme } from 'kad-ui-library';
import { useContext, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { optionsOf } from '../navigation/currentRoute';

/**
 * Shows while a screen's code loads, with the way back if the navigator has none. It waits first: most screens load at
 * once, and a spinner would only flash.
 */
export function DelayedSpinner() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const hasHeader = route && optionsOf(route).headerShown;
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.page}>
      {isSlow && !hasHeader && navigation && <ScreenHeader navigation={navigation} variant="light" marginLeft={16} />}
      <View style={styles.centre}>{isSlow && <ActivityIndicator color={theme.colors.brindleTeal} />}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
