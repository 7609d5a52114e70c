import * as SplashScreen from 'expo-splash-screen';

// Else the phone takes it away as soon as the first view is drawn, which is still empty.
SplashScreen.preventAutoHideAsync().catch(() => {});

/** May be called again when it is gone already. */
export const hideSplashScreen = () => SplashScreen.hide();
