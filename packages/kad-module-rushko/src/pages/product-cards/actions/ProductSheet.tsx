/*
 * Provides the common frame of the product sheets: a bottom sheet with grab bar, heading and a
 * scrolling area for the rows. The grab bar, the close button and the sheet's own close request
 * all end in the same callback, and the caller decides through visible whether the sheet is shown.
 */
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyledDivider } from '../../../ui/dividers';
import { GrabBar } from '../../../ui/GrabBar';
import { BottomSheet } from '../../../ui/modals/BottomSheet';
import { ModalHeading } from '../../../ui/modals/ModalHeading';

interface ProductSheetProps {
  heading: string;
  visible: boolean;
  onModalDismiss: () => void;
  children: ReactNode;
}

/** The frame that the actions sheet and the add-to-list sheet share. */
export function ProductSheet({ heading, visible, onModalDismiss, children }: ProductSheetProps) {
  // Added to the bottom padding so that the last row can scroll clear of the system's home
  // indicator: an inset of 34 gives 34 + 36 = 70.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet visible={visible} label={heading} onRequestClose={onModalDismiss} style={styles.sheet}>
      <GrabBar onRelease={onModalDismiss} />
      <ModalHeading heading={heading} textSize={28} minheight={50} onCloseButtonPress={onModalDismiss} />
      <StyledDivider marginBottom={10} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.rows, { paddingBottom: bottom + 36 }]}
      >
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The sheet grows with its rows up to 90% of the available height; beyond that the rows scroll.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '90%', borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  rows: { gap: 8, paddingTop: 6, paddingHorizontal: theme.margin },
});
