/** It stands in the page itself, so that it shows before any of the app has arrived. */
export function hideSplashScreen() {
  document.getElementById('splash')?.remove();
}
