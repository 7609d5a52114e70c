import { addBreadcrumb, getErrorMessage } from 'kad-platform/crash-reporting';
import { announce, focusScreenReader, isScreenReaderOn } from 'kad-platform/screen-reader';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Has a running screen reader speak the text, cutting into what it says unless `interrupt` is false. */
export async function announceMessage(message: string, interrupt = true): Promise<void> {
  try {
    if (await isScreenReaderOn()) announce(message, { queue: !interrupt });
  } catch (error) {
    addBreadcrumb('announceMessage failed', 'accessibility', { message, error: getErrorMessage(error, 'N/A') });
  }
}

export async function setAccessibilityFocus(view: RefObject<HostInstance | null>): Promise<void> {
  try {
    if ((await isScreenReaderOn()) && view.current) focusScreenReader(view.current);
  } catch (error) {
    addBreadcrumb('setAccessibilityFocus failed', 'accessibility', { error: getErrorMessage(error, 'N/A') });
  }
}
