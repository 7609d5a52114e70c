import { useNavigation, useRoute } from '@react-navigation/native';
import { CustomText, Fonts, HeaderBar, TouchRoom, theme } from 'kad-ui-library';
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
  const color = isDark ? colors.white : colors.charcoalbase;
  const text = { fontFamily: Fonts.OpenSansExtraBold800, fontColor: color, textTransform: 'uppercase' } as const;
  return (
    <HeaderBar
      onBack={customGoBack ?? (() => goBackOrHome(navigation))}
      backTestID={testID}
      arrowColor={color}
      isArrowHidden={hideBackButton}
      style={{ backgroundColor: isDark ? colors.charcoalbase : colors.white }}
    >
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
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  headings: { flex: 1 },
  subHeading: { marginTop: 20 },
  right: { marginRight: 15 },
});
