/*
 * Draws the heading at the top of a screen's white body, with an optional icon at the right and a
 * thin line below. The props go straight into the layout; there is no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

export interface ScreenBodyTitleProps {
  title?: string;
  /**
   * Read out in place of the title; the title itself is the fallback when this is left out.
   */
  accessibilityLabel?: string;
  icon?: ReactNode;
  testID?: string;
  /**
   * When false the line only gets zero width: its view and its margin stay, so the content below
   * does not move.
   */
  divider?: boolean;
  fontSize?: number;
  marginLeft?: number;
  lineHeight?: number;
  letterSpacing?: number;
}

export function ScreenBodyTitle({
  title,
  accessibilityLabel,
  icon,
  testID,
  divider = true,
  fontSize = 28,
  marginLeft = 24,
  lineHeight,
  letterSpacing,
}: ScreenBodyTitleProps) {
  // The title's box may shrink, so a long title wraps beside the icon instead of pushing it out of
  // the row.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.titleRow}>
        <View style={{ flexShrink: 1, marginLeft, marginRight: 16 }}>
          <CustomText
            value={title}
            accessible
            accessibilityRole="header"
            headingLevel={1}
            accessibilityLabel={accessibilityLabel ?? title}
            fontSize={fontSize}
            lineHeight={lineHeight}
            letterSpacing={letterSpacing}
            fontColor={theme.colors.charcoalDark}
            fontFamily={Fonts.OpenSansExtraBold800}
            textTransform="uppercase"
          />
        </View>
        {icon ? <View style={styles.icon}>{icon}</View> : null}
      </View>
      <View testID="divider" style={[styles.divider, { width: divider ? '90%' : 0 }]} />
    </View>
  );
}

/**
 * The divider's 5% left margin and 90% width leave 5% at the right, which centres it.
 */
const styles = StyleSheet.create({
  container: {
    marginTop: 16,
    paddingHorizontal: 5,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: theme.colors.white,
  },
  titleRow: { flexDirection: 'row' },
  icon: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'center', marginRight: 20 },
  // A border: a view of this height would vanish where its edges round to the same pixel.
  divider: { borderTopWidth: 0.6, marginTop: 16, marginLeft: '5%', borderTopColor: theme.colors.skyDark },
});
