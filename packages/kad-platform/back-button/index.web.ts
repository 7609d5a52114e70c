// Browsers from before 2026 may lack it, and go back all the same.
const navigation: Navigation | undefined = globalThis.navigation;

function refuse(event: NavigateEvent) {
  if (event.navigationType === 'traverse' && event.userInitiated) event.preventDefault();
}

/** Until the given function is called, "back" does nothing. The app itself may still go back. */
export function holdBack(): () => void {
  navigation?.addEventListener('navigate', refuse);
  return () => navigation?.removeEventListener('navigate', refuse);
}

/** As on phones, "back" is for the dialog or sheet on top: it closes by the Escape key, unless it has to be answered. */
export function giveBackToDialogs(): () => void {
  const closeDialog = (event: NavigateEvent) => {
    if (!document.querySelector('[role=dialog][aria-modal=true]')) return;
    refuse(event);
    if (event.defaultPrevented) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  };
  navigation?.addEventListener('navigate', closeDialog);
  return () => navigation?.removeEventListener('navigate', closeDialog);
}
