/*
 * Draws the top of a sheet: a small drag bar, the title with a close button beside it, and a line
 * below. It keeps no state; a press on the button goes straight to the owner's handler.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Fonts } from '../fonts';
import { Close } from '../icons/form';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface HeaderProps {
  title?: string;
  fontSize?: number;
  /**
   * Receives the press event as its argument, since it is handed to `onPress` directly.
   */
  handleCloseButton?: () => void;
  isCloseButtonVisible?: boolean;
  /**
   * The line sits inside the side padding, so it ends 16 short of each edge.
   */
  displayDivider?: boolean;
}

export function Header({
  title,
  fontSize = 18,
  handleCloseButton,
  isCloseButtonVisible = true,
  displayDivider = true,
}: HeaderProps) {
  // The close button's label includes the title, as in "Close Filters" for the title "Filters".
  // Without a title, trimming leaves just "Close". The drag bar is a plain view that handles no
  // gesture itself.
  return (
    <View style={styles.header}>
      <View style={styles.dragIndicator} />
      <View style={styles.titleRow}>
        <View style={styles.title}>
          <CustomText
            value={title}
            accessibilityRole="header"
            fontSize={fontSize}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontColor={colors.charcoalDark}
            textTransform="uppercase"
          />
        </View>
        {isCloseButtonVisible && (
          <TouchableOpacity
            style={styles.close}
            accessibilityRole="button"
            accessibilityLabel={`Close ${title ?? ''}`.trim()}
            testID="header-close-button"
            onPress={handleCloseButton}
          >
            <Close />
          </TouchableOpacity>
        )}
      </View>
      {displayDivider && <View style={styles.divider} />}
    </View>
  );
}

/**
 * The close button's padding of 14 widens the press area on each side, and the margin of -14 takes
 * the same space back, so neither the row's height nor the icon's place changes.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 16,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.white,
  },
  dragIndicator: {
    alignSelf: 'center',
    width: 24,
    height: 3,
    marginTop: 6,
    marginBottom: 18,
    borderRadius: 10,
    backgroundColor: colors.skyBase,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 24 },
  title: { flex: 1 },
  close: { padding: 14, margin: -14 },
  divider: { height: 1, backgroundColor: colors.skyBase },
});
