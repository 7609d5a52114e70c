/*
 * Renders a titled section of profile links, and the plain list of links that the section shares
 * with callers that have no heading. Accordion first passes its links through visibleLinks, then
 * gives the result to NavItems, which draws a row for each and routes its press to follow.
 */
import { generateTestId, type ProfileNavLink, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavItem } from '../ui/NavItem';
import { visibleLinks } from './linkRules';

interface AccordionProps {
  title: string;
  /** Stands in place of the title. */
  iconComponent?: ReactNode;
  navItems: ProfileNavLink[];
  featureFlags?: Record<string, unknown>;
}

/** A section of links; it is always open. */
export function Accordion({ title, iconComponent, navItems, featureFlags }: AccordionProps) {
  const links = visibleLinks(navItems, featureFlags);
  // Tested after the flags are applied, so a section whose links are all hidden leaves no empty
  // card or heading behind.
  if (links.length === 0) return null;
  return (
    <View testID={generateTestId(`accordion_${title.toLowerCase().replaceAll(' ', '_')}`)} style={styles.section}>
      <View accessible accessibilityRole="header" aria-level={2} accessibilityLabel={title} style={styles.heading}>
        {iconComponent ?? (
          <CustomText
            value={title}
            fontSize={16}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={theme.colors.charcoalDark}
          />
        )}
      </View>
      <NavItems navItems={links} />
    </View>
  );
}

/**
 * Applies no flags and keeps the given order; callers filter and sort beforehand. Titles serve as
 * React keys, so they need to be unique within one list.
 */
export function NavItems({ navItems }: { navItems: ProfileNavLink[] }) {
  return navItems.map((link) => (
    <NavItem
      key={link.title}
      title={link.title}
      icon={link.icon}
      height={50}
      variant="outlined"
      fontSize={14}
      fontFamily={Fonts.OpenSansSemiBold600}
      onPress={() => follow(link)}
    />
  ));
}

/**
 * A link's own handler takes precedence over its screen, so a link with both does not navigate. A
 * link with neither does nothing when pressed.
 */
function follow({ onPress, destinationScreen }: ProfileNavLink) {
  if (onPress) onPress();
  else if (destinationScreen) safeNavigate(destinationScreen);
}

const styles = StyleSheet.create({
  section: {
    marginHorizontal: 6,
    marginBottom: 12,
    paddingHorizontal: 11,
    paddingBottom: 6,
    borderRadius: 15,
    backgroundColor: theme.colors.white,
  },
  heading: { alignItems: 'flex-start', marginHorizontal: 5, paddingTop: 16, paddingBottom: 6 },
});
