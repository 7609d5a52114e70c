import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Animated, KeyboardAvoidingView, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useInsets } from '../screen/insets';
import { theme } from '../theme';
import { Header } from './Header';
import { ModalLayer } from './ModalLayer';
import { ModalPresentationStyles } from './ModalPresentationStyles';
import { useSwipeDown } from './useSwipeDown';

export interface KadModalProps {
  isModalVisible: boolean;
  /** Called with false when the customer wants the sheet closed; it stays until its owner hides it. */
  setIsModalShown?: (isShown: boolean) => void;
  handleCloseButton?: () => void;
  onModalShown?: () => void;
  onModalHidden?: () => void;
  title?: string;
  fontSize?: number;
  displayDivider?: boolean;
  isModalTransparent?: boolean;
  modalPresentationStyle?: ModalPresentationStyles;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  marginLeft?: number;
  marginRight?: number;
  disableDragDownToClose?: boolean;
  keyboardVerticalOffset?: number;
  /** False for content that makes room for the keyboard by itself. */
  avoidsKeyboard?: boolean;
  disableBottomPadding?: boolean;
  children?: ReactNode;
}

export function KadModal({
  isModalVisible,
  setIsModalShown,
  handleCloseButton,
  onModalShown,
  onModalHidden,
  title,
  fontSize,
  displayDivider,
  isModalTransparent = false,
  modalPresentationStyle,
  borderTopLeftRadius,
  borderTopRightRadius,
  marginLeft,
  marginRight,
  disableDragDownToClose = false,
  keyboardVerticalOffset = 20,
  avoidsKeyboard = true,
  disableBottomPadding = false,
  children,
}: KadModalProps) {
  const insets = useInsets();
  const swipe = useSwipeDown(() => setIsModalShown?.(false));
  useVisibilityReports(isModalVisible, { onModalShown, onModalHidden });

  // The system's "back", and Escape in a browser, do what the customer could do by hand.
  const closeByKey = () => {
    if (handleCloseButton) handleCloseButton();
    else if (!disableDragDownToClose) setIsModalShown?.(false);
  };

  const panelShape = {
    paddingTop: isModalTransparent || isCard(modalPresentationStyle) ? 0 : insets.top,
    paddingBottom: disableBottomPadding ? 0 : insets.bottom,
    borderTopLeftRadius,
    borderTopRightRadius,
    marginLeft,
    marginRight,
    transform: [{ translateY: swipe.offset }],
  };

  return (
    <ModalLayer
      aria-label={title}
      visible={isModalVisible}
      transparent={isModalTransparent}
      veil={isModalTransparent ? theme.colors.modalBackground : undefined}
      presentationStyle={modalPresentationStyle}
      onRequestClose={closeByKey}
    >
      <StatusBar barStyle="light-content" />
      <View style={[styles.window, !isModalTransparent && styles.dimmed]}>
        <KeyboardAvoidingView
          enabled={avoidsKeyboard}
          behavior="padding"
          keyboardVerticalOffset={keyboardVerticalOffset}
          style={isModalTransparent ? styles.belowTop : styles.fill}
        >
          <Animated.View
            {...(!disableDragDownToClose && swipe.content)}
            style={[styles.panel, !isModalTransparent && styles.fill, panelShape]}
          >
            <View {...(!disableDragDownToClose && swipe.header)}>
              <Header
                title={title}
                fontSize={fontSize}
                displayDivider={displayDivider}
                handleCloseButton={handleCloseButton}
                isCloseButtonVisible={Boolean(handleCloseButton)}
              />
            </View>
            {children}
          </Animated.View>
        </KeyboardAvoidingView>
      </View>
    </ModalLayer>
  );
}

function useVisibilityReports(
  isVisible: boolean,
  { onModalShown, onModalHidden }: Pick<KadModalProps, 'onModalShown' | 'onModalHidden'>,
) {
  const reportShown = useEffectEvent(() => onModalShown?.());
  const reportHidden = useEffectEvent(() => onModalHidden?.());
  useEffect(() => {
    if (!isVisible) return;
    reportShown();
    return () => reportHidden();
  }, [isVisible]);
}

/** iPhones draw these two as a card that stays below the status bar. */
function isCard(style?: ModalPresentationStyles) {
  const { FormSheet, PageSheet } = ModalPresentationStyles;
  return Platform.OS === 'ios' && (style === FormSheet || style === PageSheet);
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  dimmed: { backgroundColor: theme.colors.modalBackground },
  belowTop: { maxHeight: '92%' },
  fill: { flex: 1 },
  panel: { flexShrink: 1, backgroundColor: theme.colors.white },
});
