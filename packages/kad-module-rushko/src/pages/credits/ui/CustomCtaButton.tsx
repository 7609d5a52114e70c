/*
 * Draws a pressable row with an optional icon, a title, an optional body and an arrow, where the
 * presence of a body decides which text is bold.
 */
import { Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { ModalText } from './ModalText';

interface CustomCtaButtonProps {
  onPress: () => void;
  title: ReactNode;
  icon?: ReactNode;
  /** The present choice, in bold in place of the title. */
  body?: string;
}

/** A grey row that offers one option. */
export function CustomCtaButton({ onPress, title, icon, body }: CustomCtaButtonProps) {
  // A plain text title is bold when it stands alone. With a body, the title turns small and the
  // body is bold. A title passed as elements gets the small style either way, and an empty body
  // counts as none.
  const isHeadline = typeof title === 'string' && !body;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID="custom-cta-touchable"
      onPress={() => onPress()}
      style={styles.row}
    >
      {icon}
      <View style={styles.texts}>
        <ModalText style={isHeadline ? styles.bold : styles.small}>{title}</ModalText>
        {!!body && <ModalText style={styles.bold}>{body}</ModalText>}
      </View>
      <ChevronRightIcon size={10} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: theme.padding,
    borderRadius: theme.padding,
    backgroundColor: theme.colors.skyLight,
  },
  texts: { flex: 1 },
  bold: { fontFamily: Fonts.OpenSansBold700 },
  small: { fontSize: 14 },
});
