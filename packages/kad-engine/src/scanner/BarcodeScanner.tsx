import { useIsFocused } from '@react-navigation/native';
import { getAppStatus, subscribeToAppStatus } from 'kad-platform/app-state';
import { CodeScanner } from 'kad-platform/camera';
import { theme } from 'kad-ui-library';
import { useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarcodeModalStatus, ToastyType } from '../constants';
import { useStoreActions } from '../store/hooks';
import { BarcodeModal } from './BarcodeModal';
import { ScanningLayout } from './ScanningLayout';
import { useScannerPermission } from './useScannerPermission';

interface BarcodeScannerProps {
  /** Called with every new code, scanned or typed. The caller clears the failure of the last one at once. */
  onBarcodeScanned: (code: string) => void;
  onClose: () => void;
  /** False when no product was found for the last code. */
  isProductAvailable: boolean;
}

/** Reads the barcode of a product, or lets the customer type it. Finding the product is up to the caller. */
export function BarcodeScanner({ onBarcodeScanned, onClose, isProductAvailable }: BarcodeScannerProps) {
  // A ref, because the camera may report the same code again before the next render.
  const lastCode = useRef('');
  const [hasReported, setHasReported] = useState(false);
  const [isTyping, setIsTyping] = useState(false);
  const [isTorchOn, setIsTorchOn] = useState(false);
  const { showToasty } = useStoreActions((actions) => actions.ui.toastyNotification);
  const showError = (message: string) => showToasty({ message, type: ToastyType.Error });

  const isAppActive = useSyncExternalStore(subscribeToAppStatus, getAppStatus, getAppStatus) === 'active';
  const isScreenShown = useIsFocused();
  const hasCamera = useScannerPermission(isAppActive, () => showError('A Permissions Error Occurred'));

  const isUnknown = hasReported && !isProductAvailable;
  const isSheetOpen = isTyping || isUnknown;

  const report = (code: string) => {
    setIsTorchOn(false);
    if (!code || code === lastCode.current) return;
    lastCode.current = code;
    setHasReported(true);
    onBarcodeScanned(code);
  };

  /** The last code is forgotten, so that it can be tried again. */
  const startOver = (withTyping: boolean) => {
    lastCode.current = '';
    setHasReported(false);
    setIsTyping(withTyping);
  };
  const scanAgain = () => startOver(false);

  return (
    <View style={styles.screen}>
      {hasCamera && (
        <CodeScanner
          isActive={isScreenShown && isAppActive && !isSheetOpen}
          isTorchOn={isTorchOn}
          onCodeScanned={report}
          onError={() => showError('A Camera Runtime Error Occurred')}
          style={StyleSheet.absoluteFill}
          testID="camera"
        />
      )}
      {!isSheetOpen && (
        <ScanningLayout
          hasNoCamera={hasCamera === false}
          torch={hasCamera ? { isOn: isTorchOn, toggle: () => setIsTorchOn(!isTorchOn) } : undefined}
          onClose={onClose}
          onType={() => startOver(true)}
        />
      )}
      <BarcodeModal
        isVisible={isTyping}
        variant={BarcodeModalStatus.MANUAL_BARCODE}
        onClose={scanAgain}
        onFindProduct={report}
      />
      <BarcodeModal isVisible={isUnknown} variant={BarcodeModalStatus.NO_RESULTS} onClose={scanAgain} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.charcoalDark },
});
