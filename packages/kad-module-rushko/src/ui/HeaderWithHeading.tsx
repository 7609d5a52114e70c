import { useNavigation, useRoute } from '@react-navigation/native';
import { BackButtonArrow, CustomText, Fonts, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { goBackOrHome } from '../navigation/resets';

const { colors } = theme;

export const HeaderWithHeadingTheme = { Dark: 'Dark', Light: 'Light' } as const;
type HeaderWithHeadingTheme = (typeof HeaderWithHeadingTheme)[keyof typeof HeaderWithHeadingTheme];

interface HeaderWithHeadingProps {
  heading?: string;
  /** A small line above the heading. */
  subHeading?: string;
  headerTheme?: HeaderWithHeadingTheme;
  fontSize?: number;
  /** Hides the arrow only; a press in its place still goes back. */
  hideBackButton?: boolean;
  customGoBack?: () => void;
  testID?: string;
  rightIcon?: ReactNode;
  /** What a screen reader calls the right icon's button. */
  rightIconLabel?: string;
  onRightIconPressed?: () => void;
}

/** The header of a whole screen. It shows the page that the customer came from, when the route names one. */
export function HeaderWithHeading({
  heading,
  subHeading,
  headerTheme = HeaderWithHeadingTheme.Dark,
  fontSize = 16,
  hideBackButton = false,
  customGoBack,
  testID,
  rightIcon,
  rightIconLabel,
  onRightIconPressed,
}: HeaderWithHeadingProps) {
  const navigation = useNavigation();
  const { previousPageName } = (useRoute().params ?? {}) as { previousPageName?: string };
  const isDark = headerTheme === HeaderWithHeadingTheme.Dark;
  const color = isDark ? colors.coreWhite : colors.charcoalbase;
  const text = { fontFamily: Fonts.OpenSansExtraBold800, fontColor: color, textTransform: 'uppercase' } as const;
  return (
    <View style={[styles.header, { backgroundColor: isDark ? colors.raDerizuMidnight : colors.coreWhite }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Back"
        testID={testID}
        onPress={customGoBack ?? (() => goBackOrHome(navigation))}
        style={styles.back}
      >
        {!hideBackButton && <BackButtonArrow width={20} height={20} color={color} />}
      </Pressable>
      <View style={styles.headings}>
        {subHeading && <CustomText {...text} value={subHeading} fontSize={14} style={styles.subHeading} />}
        <CustomText
          {...text}
          value={previousPageName || heading}
          fontSize={fontSize}
          accessibilityRole="header"
          headingLevel={1}
        />
      </View>
      {rightIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={rightIconLabel}
          onPress={onRightIconPressed}
          style={styles.right}
        >
          <TouchRoom />
          {rightIcon}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Arrow and heading stand where the navigator's header has them.
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 5, paddingBottom: 7, paddingLeft: 12 },
  back: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  headings: { flex: 1, marginLeft: -6 },
  subHeading: { marginTop: 20 },
  right: { marginRight: 15 },
});
