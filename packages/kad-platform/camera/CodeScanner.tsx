import { CameraView } from 'expo-camera';
import { StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './types';

const PRODUCT_CODES = { barcodeTypes: ['upc_a' as const, 'ean13' as const, 'ean8' as const] };

/** The back camera, reading the codes that stand on products. */
export function CodeScanner({ isActive, isTorchOn, onCodeScanned, onError, style, testID }: CodeScannerProps) {
  return (
    <View style={style} testID={testID}>
      {/* Only an iPhone can hold the camera still: elsewhere it runs for as long as it is drawn. */}
      {isActive && (
        <CameraView
          style={StyleSheet.absoluteFill}
          facing="back"
          enableTorch={isTorchOn}
          barcodeScannerSettings={PRODUCT_CODES}
          onBarcodeScanned={({ data }) => onCodeScanned(data)}
          onMountError={({ message }) => onError(new Error(message))}
        />
      )}
    </View>
  );
}
