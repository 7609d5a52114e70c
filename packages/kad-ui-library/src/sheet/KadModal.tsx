import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Animated, KeyboardAvoidingView, Modal, Platform, StatusBar, View } from 'react-native';
import styled from 'styled-components/native';
import { useInsets } from '../screen/insets';
import { theme } from '../theme';
import { Header } from './Header';
import { useHandOver } from './handOver';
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
  fontSize?: string;
  displayDivider?: boolean;
  isModalTransparent?: boolean;
  modalPresentationStyle?: ModalPresentationStyles;
  borderTopLeftRadius?: string;
  borderTopRightRadius?: string;
  marginLeft?: string;
  marginRight?: string;
  disableDragDownToClose?: boolean;
  keyboardVerticalOffset?: number;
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
  disableBottomPadding = false,
  children,
}: KadModalProps) {
  const insets = useInsets();
  const { isOpen, onClosed } = useHandOver(isModalVisible);
  const swipe = useSwipeDown(() => setIsModalShown?.(false));
  useVisibilityReports(isModalVisible, { onModalShown, onModalHidden });

  // Android's back key, and Escape in a browser, do what the customer could do by hand.
  const closeByKey = () => {
    if (handleCloseButton) handleCloseButton();
    else if (!disableDragDownToClose) setIsModalShown?.(false);
  };

  return (
    <Modal
      aria-label={title}
      visible={isOpen}
      animationType="slide"
      transparent={isModalTransparent}
      presentationStyle={modalPresentationStyle}
      statusBarTranslucent
      onRequestClose={closeByKey}
      onDismiss={onClosed}
    >
      <StatusBar barStyle="light-content" />
      <StyledModalBodyContainer $isTransparent={isModalTransparent}>
        <StyledKeyboardAvoidingView
          behavior="padding"
          keyboardVerticalOffset={keyboardVerticalOffset}
          $isTransparent={isModalTransparent}
        >
          <StyledModalContentContainer
            {...(!disableDragDownToClose && swipe.content)}
            style={{ transform: [{ translateY: swipe.offset }] }}
            $isTransparent={isModalTransparent}
            $top={isModalTransparent || isCard(modalPresentationStyle) ? 0 : insets.top}
            $bottom={disableBottomPadding ? 0 : insets.bottom}
            $topLeft={borderTopLeftRadius}
            $topRight={borderTopRightRadius}
            $marginLeft={marginLeft}
            $marginRight={marginRight}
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
          </StyledModalContentContainer>
        </StyledKeyboardAvoidingView>
      </StyledModalBodyContainer>
    </Modal>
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

const StyledModalBodyContainer = styled.View<{ $isTransparent: boolean }>`
  flex: 1;
  width: 100%;
  background-color: ${theme.colors.modalBackground};
  justify-content: ${({ $isTransparent }) => ($isTransparent ? 'flex-end' : 'flex-start')};
`;

const StyledKeyboardAvoidingView = styled(KeyboardAvoidingView)<{ $isTransparent: boolean }>`
  ${({ $isTransparent }) => ($isTransparent ? 'max-height: 92%;' : 'flex: 1;')}
`;

const StyledModalContentContainer = styled(Animated.View)<{
  $isTransparent: boolean;
  $top: number;
  $bottom: number;
  $topLeft?: string;
  $topRight?: string;
  $marginLeft?: string;
  $marginRight?: string;
}>`
  ${({ $isTransparent }) => ($isTransparent ? 'flex-shrink: 1;' : 'flex: 1;')}
  padding-top: ${({ $top }) => $top}px;
  padding-bottom: ${({ $bottom }) => $bottom}px;
  border-top-left-radius: ${({ $topLeft }) => $topLeft || '0px'};
  border-top-right-radius: ${({ $topRight }) => $topRight || '0px'};
  margin-left: ${({ $marginLeft }) => $marginLeft || '0px'};
  margin-right: ${({ $marginRight }) => $marginRight || '0px'};
  background-color: ${theme.colors.coreWhite};
`;
