/** Phones mark and press the focused control by themselves. */
export function installKeyboardSupport() {}
