/*
 * Shows its children in a modal layer under the shared `Header`. The caller owns the visibility:
 * the header's controls and the system's request to close all end in `handleCloseButton`, and the
 * sheet stays until `isModalVisible` turns false.
 */
import { ModalLayer, type ModalPresentationStyles, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, type HeaderProps } from './Header';

interface KadModalCustomProps extends HeaderProps {
  isModalVisible: boolean;
  modalPresentationStyle: ModalPresentationStyles;
  children: ReactNode;
}

/** A white panel under the package's sheet header, sliding up over a dark page. */
export function KadModalCustom({
  isModalVisible,
  modalPresentationStyle,
  title,
  handleCloseButton,
  customRightComponent,
  children,
}: KadModalCustomProps) {
  // The top inset counts as at least 24, so some dark page shows above the panel: 0 gives 24,
  // while 47 stays 47. The bottom inset pads the panel itself, so its white reaches the screen's
  // edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalLayer
      aria-label={title}
      visible={isModalVisible}
      presentationStyle={modalPresentationStyle}
      onRequestClose={() => handleCloseButton()}
    >
      <StatusBar barStyle="light-content" />
      <View style={[styles.page, { paddingTop: Math.max(top, 24) }]}>
        <View style={[styles.panel, { paddingBottom: bottom }]}>
          <Header title={title} handleCloseButton={handleCloseButton} customRightComponent={customRightComponent} />
          {children}
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * The panel clips its children to the same corner radius of 30 that `Header` uses, so change both
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.charcoalbase },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: theme.colors.white,
  },
});
