/** On a phone the app fills the window. */
export function reportFrameAsWindow() {}
