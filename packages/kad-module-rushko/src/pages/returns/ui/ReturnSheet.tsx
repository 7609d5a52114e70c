import { KadModal } from 'kad-engine';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TITLE_SIZE } from './titleSize';

interface ReturnSheetProps {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  /** Stays in view on a phone where the body has to scroll. */
  buttons?: ReactNode;
  children: ReactNode;
}

export function ReturnSheet({ title, isVisible, onClose, buttons, children }: ReturnSheetProps) {
  return (
    <KadModal
      title={title}
      fontSize={TITLE_SIZE}
      displayDivider
      isModalTransparent
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      isModalVisible={isVisible}
      setIsModalShown={() => onClose()}
      handleCloseButton={() => onClose()}
    >
      {/* With the buttons outside, nothing in the body takes the focus, and a keyboard must be able to scroll it. */}
      <ScrollView tabIndex={buttons ? 0 : undefined} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </KadModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 16 },
  buttons: { gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
