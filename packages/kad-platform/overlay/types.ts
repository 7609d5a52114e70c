import type { ModalProps, ViewProps } from 'react-native';

export interface ModalWindowProps
  extends Pick<ModalProps, 'children' | 'transparent' | 'presentationStyle' | 'aria-label' | 'testID'> {
  /** A window opens when it is mounted. With false it slides away, and `onDismiss` may report the end of that. */
  visible: boolean;
  animationType: 'slide' | 'fade' | 'none';
  /** The colour that dims the screen behind a window that slides in. It fades in place. */
  veil?: string;
  /** Says that no other window or modal screen is presented. Must not change while the window is mounted. */
  isOnlyModal: boolean;
  /** Android's back key, Escape in a browser. */
  onRequestClose: () => void;
  onDismiss: () => void;
}

export interface InertViewProps extends Pick<ViewProps, 'children' | 'style' | 'onStartShouldSetResponderCapture'> {
  isInert: boolean;
}
