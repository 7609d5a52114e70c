import { useNavigation, useRoute } from '@react-navigation/native';
import { BackButtonArrow, CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HeaderWithHeadingTheme } from '../constants/pages';
import { goBackOrHome } from '../navigation/resets';

const { colors } = theme;

interface HeaderWithHeadingProps {
  heading?: string;
  /** A small line above the heading. */
  subHeading?: string;
  headerTheme?: HeaderWithHeadingTheme;
  fontSize?: string;
  /** Only the arrow goes: its place still leads back. */
  hideBackButton?: boolean;
  customGoBack?: () => void;
  testID?: string;
  rightIcon?: ReactNode;
  onRightIconPressed?: () => void;
}

/** The header of a whole screen. It reads the page that the customer came from, when the route names one. */
export function HeaderWithHeading({
  heading,
  subHeading,
  headerTheme = HeaderWithHeadingTheme.Dark,
  fontSize = '16px',
  hideBackButton = false,
  customGoBack,
  testID,
  rightIcon,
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
        {subHeading && <CustomText {...text} value={subHeading} fontSize="14px" style={styles.subHeading} />}
        <CustomText {...text} value={previousPageName || heading} fontSize={fontSize} accessibilityRole="header" />
      </View>
      {rightIcon && (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={onRightIconPressed} style={styles.right}>
          {rightIcon}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  back: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  headings: { flex: 1 },
  subHeading: { marginTop: 20 },
  right: { marginRight: 15 },
});
