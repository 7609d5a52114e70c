import { hideSplashScreen } from 'kad-platform/splash-screen';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { getStore } from '../store/holder';
import { clockText } from '../text/wording';
import { OfflineTower } from './OfflineTower';

/** In place of the app while the phone has no network. The app comes back by itself. */
export function NoInternetConnection() {
  const seconds = useCountdown();
  // On a launch without a network no navigator is there to hide the splash screen.
  useEffect(hideSplashScreen, []);
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <OfflineTower />
      <CustomText
        value="It looks like you’re offline."
        accessibilityRole="header"
        headingLevel={1}
        fontFamily={Fonts.OpenSansBold700}
        fontSize={20}
        textAlign="center"
        fontColor={theme.colors.errorBase}
        style={styles.heading}
      />
      <CustomText
        value="Please check your phone’s internet connection and try again."
        fontFamily={Fonts.OpenSansBold700}
        fontSize={14}
        textAlign="center"
        fontColor={theme.colors.charcoalbase}
        style={styles.text}
      />
      <View style={styles.pill}>
        <CustomText value={`Retrying connectivity in ${clockText(seconds)}`} fontColor={theme.colors.brindleTeal} />
      </View>
    </View>
  );
}

/** From 10 to 0 and again, a step a second: a sign that the app is waiting. */
function useCountdown() {
  const [seconds, setSeconds] = useState(10);
  useEffect(() => {
    const timer = setInterval(() => {
      const isConnected = getStore()?.getState().deviceInfo.connectionStatus.isConnected;
      setSeconds((left) => (left > 0 ? left - 1 : isConnected ? 0 : 10));
    }, 1000);
    return () => clearInterval(timer);
  }, []);
  return seconds;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.white },
  heading: { marginTop: 40 },
  text: { marginTop: 20, marginHorizontal: 25 },
  pill: {
    height: 32,
    marginTop: 16,
    marginBottom: 44,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: theme.colors.brindleLight,
  },
});
