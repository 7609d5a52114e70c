import { categoryOf, openExternalUrl, openFromOutside, type safePush } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { NavItem } from '../../ui/NavItem';
import { iconNameOf, kindOfLink } from './linkRules';

interface HelpLinkProps {
  target: string;
  text: string;
  navigate: typeof safePush;
}

export function HelpLink({ target, text, navigate }: HelpLinkProps) {
  const kind = kindOfLink(target, text);
  if (kind === 'category') return <CategoryRow target={target} text={text} navigate={navigate} />;
  const open = () => (kind === 'route' ? openFromOutside(target) : openExternalUrl(target || `https://${text}`));
  return (
    <Text role="link" allowFontScaling={false} onPress={open} style={styles.link}>
      {text}
    </Text>
  );
}

function CategoryRow({ target, text, navigate }: HelpLinkProps) {
  const category = categoryOf(target, text);
  const look = text.includes('icon')
    ? ({ variant: 'filled', height: 45, fontFamily: Fonts.OpenSansBold700 } as const)
    : ({ variant: 'outlined', height: 40, fontFamily: Fonts.OpenSansRegular400, arrowType: 'Arrow' } as const);
  return (
    <View style={styles.row}>
      <NavItem
        title={category.categoryName}
        icon={getIcon(text)}
        fontSize={14}
        onPress={() => navigate('module-profile-FAQCategories', category)}
        {...look}
      />
    </View>
  );
}

const icons = new Map([
  ['newFeatures', { icon: 'NewFeatures' }],
  ['kudoSavingsPlus', { icon: 'KudosavingsPlusIcon' }],
  ['bike', { icon: 'Bike' }],
  ['basket', { icon: 'Basket' }],
  ['bag', { icon: 'Bag' }],
  ['clock', { icon: 'OperatingHours' }],
  ['profileEdit', { icon: 'GetStarted' }],
  ['replacements', { icon: 'ReplacementsAndBackups' }],
  ['kudosavings', { icon: 'Kudosavings', width: 35, height: 35 }],
]);

/** The icon that the marker at the start of a link's text names. */
export function getIcon(text: string) {
  const icon = icons.get(iconNameOf(text));
  return icon ? (
    <View style={styles.icon}>
      <SvgIcon {...icon} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  link: { fontFamily: Fonts.OpenSansRegular400, color: theme.colors.brindleTeal, textDecorationLine: 'underline' },
  row: { justifyContent: 'center', marginVertical: 5 },
  icon: { minWidth: 35, alignItems: 'center' },
});
