import { ModalLayer, type ModalPresentationStyles, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, type HeaderProps } from './Header';

interface KadModalCustomProps extends Pick<HeaderProps, 'title' | 'handleCloseButton' | 'customRightComponent'> {
  isModalVisible: boolean;
  /** The system's "back"; without it, that does what the close button does. */
  setIsModalShown?: () => void;
  /** The panel is only as high as its content. */
  isModalTransparent?: boolean;
  modalPresentationStyle?: ModalPresentationStyles;
  marginLeft?: number;
  marginRight?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  children?: ReactNode;
}

/** A white panel under the package's sheet header, sliding up over a dark page. */
export function KadModalCustom({
  isModalVisible,
  setIsModalShown,
  isModalTransparent = false,
  modalPresentationStyle,
  title,
  handleCloseButton,
  customRightComponent,
  children,
  ...shape
}: KadModalCustomProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalLayer
      aria-label={title}
      visible={isModalVisible}
      transparent={isModalTransparent}
      presentationStyle={modalPresentationStyle}
      onRequestClose={() => (setIsModalShown ?? handleCloseButton)()}
    >
      <StatusBar barStyle="light-content" />
      <View style={[styles.page, { paddingTop: Math.max(top, 24) }]}>
        <View style={[styles.panel, !isModalTransparent && styles.fill, shape, { paddingBottom: bottom }]}>
          <Header title={title} handleCloseButton={handleCloseButton} customRightComponent={customRightComponent} />
          {children}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: theme.colors.charcoalbase },
  panel: { flexShrink: 1, overflow: 'hidden', backgroundColor: theme.colors.white },
  fill: { flex: 1 },
});
