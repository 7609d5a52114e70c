import { openAppSettings } from 'kad-platform/links';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '../Button';
import { Fonts } from '../fonts';
import { CameraDisabled, OverlayCloseIcon } from '../icons/upload';
import { Spacer } from '../Spacer';
import { useInsets } from '../screen/insets';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { ModalLayer } from './ModalLayer';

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

  const openSettings = () => {
    void openAppSettings();
    closeOverlay();
  };

  return (
    <ModalLayer visible={isVisible} transparent aria-label={title} onRequestClose={() => closeOverlay()}>
      <View style={styles.overlay} testID="pbo-permissions-modal">
        <TouchableOpacity
          style={[styles.close, { top }]}
          accessibilityRole="button"
          accessibilityLabel="Close"
          testID="pbo-close-button"
          onPress={() => closeOverlay()}
        >
          <OverlayCloseIcon svgProps={{ width: 20, height: 20 }} pathProps={{ fill: colors.white }} />
        </TouchableOpacity>
        <View style={styles.content}>
          <CustomText
            value={title}
            accessibilityRole="header"
            fontSize={28}
            lineHeight={28}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colors.white}
            textAlign="center"
            textTransform="uppercase"
          />
          <Spacer marginTop={theme.margin} />
          <View style={styles.icon}>{icon ?? <CameraDisabled />}</View>
          <CustomText value={body} fontSize={16} lineHeight={20} fontColor={colors.white} textAlign="center" />
          <Spacer marginTop={2 * theme.margin} />
          <Button
            title="Open Settings"
            testID="pbo-openSettingsProfileImage"
            titleColor={colors.white}
            width="50%"
            borderRadius={15}
            fontFamily={Fonts.OpenSansExtraBold800}
            onPress={openSettings}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(33, 43, 54, 0.9)' },
  close: {
    position: 'absolute',
    right: '5%',
    width: '15%',
    height: '7%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: '#4a525c',
  },
  content: { width: '80%', alignItems: 'center' },
  icon: { width: 150, height: 150, alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
});
