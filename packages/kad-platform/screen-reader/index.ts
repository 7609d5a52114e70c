import { AccessibilityInfo, type HostInstance } from 'react-native';

export const isScreenReaderOn = () => AccessibilityInfo.isScreenReaderEnabled();

/** `queue` waits behind what is being spoken; otherwise the text cuts in. */
export const announce = (text: string, { queue }: { queue: boolean }) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue });

export const focusScreenReader = (view: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
