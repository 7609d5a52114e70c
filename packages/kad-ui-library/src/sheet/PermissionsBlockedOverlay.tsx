import { openAppSettings } from 'kad-platform/links';
import type { ReactNode } from 'react';
import { Modal, TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Button } from '../Button';
import { Fonts } from '../fonts';
import { CameraDisabled, OverlayCloseIcon } from '../icons/upload';
import { Spacer } from '../Spacer';
import { useInsets } from '../screen/insets';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { useHandOver } from './handOver';

const { colors } = theme;

export interface PermissionsBlockedOverlayProps {
  isVisible: boolean;
  closeOverlay: () => void;
  title?: string;
  body?: string;
  icon?: ReactNode;
}

export function PermissionsBlockedOverlay({
  isVisible,
  closeOverlay,
  title,
  body,
  icon,
}: PermissionsBlockedOverlayProps) {
  const { top } = useInsets();
  const { isOpen, onClosed } = useHandOver(isVisible);

  const openSettings = () => {
    void openAppSettings();
    closeOverlay();
  };

  return (
    <Modal
      visible={isOpen}
      animationType="slide"
      transparent
      statusBarTranslucent
      onRequestClose={() => closeOverlay()}
      onDismiss={onClosed}
    >
      <StyledCameraOverlay testID="pbo-permissions-modal">
        <StyledCameraOverlayClose
          accessibilityRole="button"
          accessibilityLabel="Close"
          testID="pbo-close-button"
          onPress={() => closeOverlay()}
          $top={top}
        >
          <OverlayCloseIcon svgProps={{ width: 20, height: 20 }} pathProps={{ fill: colors.white }} />
        </StyledCameraOverlayClose>
        <StyledContentContainer>
          <CustomText
            value={title}
            accessibilityRole="header"
            fontSize="28px"
            lineHeight="28px"
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colors.coreWhite}
            textAlign="center"
            textTransform="uppercase"
          />
          <Spacer marginTop={`${theme.margin}px`} />
          <StyledCameraImageContainer>{icon ?? <CameraDisabled />}</StyledCameraImageContainer>
          <CustomText value={body} fontSize="16px" lineHeight="20px" fontColor={colors.coreWhite} textAlign="center" />
          <Spacer marginTop={`${2 * Number(theme.margin)}px`} />
          <Button
            title="Open Settings"
            testID="pbo-openSettingsProfileImage"
            titleColor={colors.coreWhite}
            width="50%"
            borderRadius="15px"
            fontFamily={Fonts.OpenSansExtraBold800}
            onPress={openSettings}
          />
        </StyledContentContainer>
      </StyledCameraOverlay>
    </Modal>
  );
}

const StyledCameraOverlay = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: rgba(33, 43, 54, 0.9);
`;

const StyledCameraOverlayClose = styled(TouchableOpacity)<{ $top: number }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  right: 5%;
  width: 15%;
  height: 7%;
  align-items: center;
  justify-content: center;
  border-radius: 15px;
  background-color: #4a525c;
`;

const StyledContentContainer = styled.View`
  width: 80%;
  align-items: center;
`;

const StyledCameraImageContainer = styled.View`
  width: 150px;
  height: 150px;
  align-items: center;
  justify-content: center;
  border-radius: 100px;
`;
