import { theme, useKeyboardHeight } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GrabBar } from '../GrabBar';
import { BottomSheet } from './BottomSheet';
import { ModalButtons, type ModalButtonsProps } from './ModalButtons';
import { ModalHeading } from './ModalHeading';

export interface GenericModalProps extends ModalButtonsProps {
  visible?: boolean;
  /** The cross, the grab bar, a tap beside the sheet, and the system's "back" or Escape. */
  onCloseButtonPress?: () => void;
  heading?: string;
  /** The sheet's name for screen readers where it has another header. */
  label?: string;
  hideCloseButton?: boolean;
  renderModalHeader?: () => ReactNode;
  /** The share of the window's height that the sheet may take. */
  maxHeight?: number;
  showDragToCloseIndicator?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A sheet that is as tall as its content and stays above the keyboard. It has buttons only with a primary handler. */
export function GenericModal({
  visible = false,
  onCloseButtonPress,
  heading,
  label,
  hideCloseButton,
  renderModalHeader,
  maxHeight,
  showDragToCloseIndicator = true,
  testID,
  children,
  ...buttons
}: GenericModalProps) {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight(visible);
  const room = {
    maxHeight: Math.min(height - insets.top, height * (maxHeight || 1)),
    paddingBottom: keyboardHeight || insets.bottom,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };
  return (
    <BottomSheet
      visible={visible}
      label={label ?? heading}
      testID={testID}
      onBackdropPress={onCloseButtonPress}
      onRequestClose={onCloseButtonPress}
      style={[styles.sheet, room]}
    >
      {showDragToCloseIndicator && (
        <GrabBar testID="generic-modal-drag-to-close" onRelease={() => onCloseButtonPress?.()} />
      )}
      {!!heading && (
        <ModalHeading heading={heading} hideCloseButton={hideCloseButton} onCloseButtonPress={onCloseButtonPress} />
      )}
      {renderModalHeader?.()}
      <View style={styles.body}>{children}</View>
      {buttons.primaryButtonOnSelected && (
        <View style={styles.buttons}>
          <ModalButtons {...buttons} testIDPrefix="generic-modal" />
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  body: { flexShrink: 1 },
  buttons: { padding: theme.padding },
});
