/*
 * Draws a sheet's header: a drag bar, then a row with the title, an optional extra component and
 * the close button, and a divider below. Both the bar and the button call `handleCloseButton`; the
 * header keeps no state, so the sheet goes away only if the caller acts on that call.
 */
import { CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Close } from '../icons/arrows';

const { colors } = theme;

export interface HeaderProps {
  /**
   * Also names the close button for screen readers: 'Filters' gives "Close Filters", and without a
   * title the trim leaves "Close".
   */
  title?: string;
  /**
   * Called without arguments, so the press event does not reach it.
   */
  handleCloseButton: () => void;
  /**
   * Stands between the title, which takes the free width, and the close button.
   */
  customRightComponent?: ReactNode;
}

/** The top of the package's sheets. */
export function Header({ title, handleCloseButton, customRightComponent }: HeaderProps) {
  // The bar reacts to `onPressOut`, which also fires when the finger slides off it, so a drag that
  // starts there closes the sheet just as a tap does.
  return (
    <View style={styles.header}>
      {/* A short cut for fingers; the close button serves screen readers and keyboards. */}
      <Pressable accessible={false} tabIndex={-1} onPressOut={() => handleCloseButton()}>
        <View style={styles.dragIndicator} />
      </Pressable>
      <View style={styles.row}>
        <CustomText
          value={title}
          accessibilityRole="header"
          fontSize={25}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={colors.charcoalDark}
          textTransform="uppercase"
          style={styles.title}
        />
        {customRightComponent}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`Close ${title ?? ''}`.trim()}
          testID="header-close-button"
          onPress={() => handleCloseButton()}
          style={styles.close}
        >
          <TouchRoom />
          <Close width={17} height={16} fillColor={colors.charcoalDark} />
        </TouchableOpacity>
      </View>
      <View style={styles.divider} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: colors.white },
  dragIndicator: {
    alignSelf: 'center',
    width: 24,
    height: 3,
    marginTop: 6,
    marginBottom: 18,
    borderRadius: 10,
    backgroundColor: colors.skyBase,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 24 },
  title: { flex: 1 },
  close: { width: '10%', alignItems: 'flex-end', marginTop: 10 },
  divider: { height: 1, backgroundColor: colors.skyBase },
});
