/** The splash screen is part of index.html, so that it shows before any script has loaded. */
export function hideSplashScreen() {
  document.getElementById('splash')?.remove();
}
