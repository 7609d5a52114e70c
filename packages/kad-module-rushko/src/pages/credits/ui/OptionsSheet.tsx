/*
 * Wraps its children in a scrolling area inside `GenericModal`, which gets all the other props
 * unchanged.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';

interface OptionsSheetProps {
  visible: boolean;
  heading: string;
  onCloseButtonPress: () => void;
  children: ReactNode;
}

/** A question with its answers under it. */
export function OptionsSheet({ children, ...sheet }: OptionsSheetProps) {
  // The divider stays outside the `ScrollView`, so it keeps its place while long content scrolls.
  return (
    <GenericModal {...sheet}>
      <StyledDivider marginTop={4} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 16, paddingBottom: 24 },
});
