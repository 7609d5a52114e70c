import { StyleSheet, View } from 'react-native';
import { useStoreState } from '../store/hooks';
import { useHideToast } from './ToastTimers';
import { ToastyItem } from './ToastyItem';

/** The short notices near the top of the screen, over every page. */
export function ToastyNotificationManager() {
  const toasties = useStoreState((state) => state.ui.toastyNotification.configs);
  const hideToast = useHideToast();
  if (!toasties.length) return null;
  return (
    <View style={styles.layer}>
      {toasties.map((toasty) => (
        <ToastyItem key={toasty.id} {...toasty} onDismiss={hideToast} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Touches beside the toasts reach the page under them.
  layer: {
    position: 'absolute',
    top: 100,
    width: '100%',
    padding: 16,
    gap: 8,
    zIndex: 1050,
    pointerEvents: 'box-none',
  },
});
