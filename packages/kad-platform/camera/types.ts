import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  isActive: boolean;
  isTorchOn?: boolean;
  /** Called again and again while a code is in view. */
  onCodeScanned: (code: string) => void;
  onError: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
