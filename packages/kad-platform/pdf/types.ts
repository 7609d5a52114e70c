import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** A web address or a file on the phone. */
  source: { uri: string; headers?: Record<string, string> };
  accessibilityLabel: string;
  /** Shows the first page as a picture, fitted to the width; presses go to the view around it. */
  firstPageOnly?: boolean;
  onLoad?: () => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
