function refuse(event: NavigateEvent) {
  if (event.navigationType === 'traverse' && event.userInitiated) event.preventDefault();
}

/** Until the given function is called, "back" does nothing. The app itself may still go back. */
export function holdBack(): () => void {
  // Browsers from before 2026 may lack it, and go back all the same.
  const navigation: Navigation | undefined = globalThis.navigation;
  navigation?.addEventListener('navigate', refuse);
  return () => navigation?.removeEventListener('navigate', refuse);
}
