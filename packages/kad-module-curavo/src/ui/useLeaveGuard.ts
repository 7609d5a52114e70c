import { useNavigation } from '@react-navigation/native';
import type { AppNavigation } from 'kad-engine';
import { useEffect, useRef } from 'react';

/**
 * Holds every removal of the screen while it has unsaved changes, and asks first. A sign-out passes: it takes the
 * screen out of the navigator and is no navigation.
 */
export function useLeaveGuard(
  hasUnsavedChanges: boolean,
  confirmLeaving: (leave: () => void) => void,
  /** Runs in place of the navigation that was held. */
  onLeave?: () => void,
) {
  const navigation = useNavigation<AppNavigation>();
  // A ref, because the line after `markAsSaved` already navigates.
  const isSaved = useRef(false);
  const markAsSaved = () => {
    isSaved.current = true;
  };

  useEffect(() => {
    if (!hasUnsavedChanges) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (isSaved.current) return;
      event.preventDefault();
      confirmLeaving(() => {
        isSaved.current = true;
        if (onLeave) onLeave();
        else navigation.dispatch(event.data.action);
      });
    });
  }, [navigation, hasUnsavedChanges, confirmLeaving, onLeave]);

  useEffect(() => navigation.setOptions({ gestureEnabled: !hasUnsavedChanges }), [navigation, hasUnsavedChanges]);

  return { navigation, markAsSaved };
}
