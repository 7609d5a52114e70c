import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRight } from '../../icons/arrows';
import type { NavEntry } from '../api';

interface NavItemsProps {
  navItems: NavEntry[];
  onNavigate: (screenName: NavEntry['screenName']) => void;
}

export function NavItemsSection({ navItems, onNavigate }: NavItemsProps) {
  return (
    <View style={styles.items}>
      {navItems.map((navItem) => (
        <NavItem key={navItem.id} navItem={navItem} onNavigate={onNavigate} />
      ))}
    </View>
  );
}

function NavItem({ navItem, onNavigate }: { navItem: NavEntry; onNavigate: NavItemsProps['onNavigate'] }) {
  const { icon: Icon, title, screenName, testID } = navItem;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onNavigate(screenName)}
      style={styles.item}
      testID={generateTestId(testID)}
    >
      <Icon width={25} height={25} />
      <CustomText
        value={title}
        fontSize={14}
        lineHeight={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={theme.colors.charcoalBaseBlack}
        style={styles.title}
      />
      <ChevronRight width={9} height={16} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  items: { gap: 8 },
  item: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingLeft: 12,
    paddingRight: 15,
    borderRadius: 15,
    backgroundColor: theme.colors.skyLighter,
  },
  title: { flex: 1 },
});
