/*
 * Shows a fixed message in the middle of the screen. RootNavigator uses it as `Home` when it has
 * nothing else to show, because a stack navigator needs at least one screen.
 */
import { StyleSheet, Text, View } from 'react-native';

export function NoModuleFoundScreen() {
  return (
    <View style={styles.screen}>
      <Text allowFontScaling={false} style={styles.title}>
        Welcome to the Superapp
      </Text>
      <Text allowFontScaling={false} style={styles.description}>
        No Modules Found
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 20, fontSize: 20, fontWeight: 'bold' },
  description: { marginTop: 10, fontSize: 16, textAlign: 'center', color: '#1292B4' },
});
