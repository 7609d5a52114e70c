/** A phone has one app at a time. */
export function watchOtherTabs(_onSecureChange: (key: string, text: string | null) => void) {}

export function reloadTab() {}
