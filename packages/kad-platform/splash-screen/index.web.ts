export function hideSplashScreen() {}
