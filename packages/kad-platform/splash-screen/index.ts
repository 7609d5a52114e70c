import * as SplashScreen from 'expo-splash-screen';

// Keep the splash screen up, or the phone hides it at the first render, which is still empty.
SplashScreen.preventAutoHideAsync().catch(() => {});

/** Safe to call when the splash screen is hidden already. */
export const hideSplashScreen = () => SplashScreen.hide();
