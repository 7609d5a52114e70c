/*
 * Draws the dashboard's menu as a column of rows put together from three tables that share their
 * names: the ids, the titles from the copy and the entries with icon and action. On each render
 * the visibility rules filter the entries, and those left are given their id and title and become
 * touchable rows. The order of `entries` is the order on screen.
 */
import { generateTestId, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FeatureFlags } from '../../constants';
import { openPartnerBenefits, openSlips } from '../../destinations';
import { ChevronRight } from '../../icons/arrows';
import { SlipsAndSavings } from '../../icons/benefits';
import { CommunicationPreferencesIcon, PartnerBenefitsIcon, PurseletTransactionsIcon } from '../../icons/featureIcons';
import { KudoSavingsPlusIcon } from '../../icons/membership';
import { useCustomerFlag } from '../../profile';
import { KsNavigationMenuTitle } from '../copy';

/**
 * Each id is both the React key of its row and the end of the row's test id, so it has to stay
 * unique.
 */
const KsNavigationMenuId = {
  MySlips: 'my-slips',
  PurseletTransactions: 'purselet-transactions',
  PartnersBenefits: 'partners-benefits',
  CommunicationPreferences: 'communication-preferences',
  ManageSubscription: 'manage-subscription',
} as const;
/**
 * Ties the entries and the visibility rules to the id table: a misspelt name does not compile.
 */
type MenuEntry = keyof typeof KsNavigationMenuId;

/**
 * Built once when the module loads, so nothing in it can depend on props or hooks. Conditions
 * belong in `isShown`.
 */
const entries: { name: MenuEntry; icon: ReactNode; open: () => void }[] = [
  {
    name: 'ManageSubscription',
    icon: <KudoSavingsPlusIcon width={24} height={24} fillColor={theme.colors.white} />,
    open: () => safeNavigate('module-kudo-savings-ManageKsPlusSubscription'),
  },
  { name: 'MySlips', icon: <SlipsAndSavings width={19} height={24} />, open: openSlips },
  {
    name: 'PurseletTransactions',
    icon: <PurseletTransactionsIcon />,
    open: () => safeNavigate('module-kudo-savings-PurseletTransactions'),
  },
  { name: 'PartnersBenefits', icon: <PartnerBenefitsIcon />, open: openPartnerBenefits },
  {
    name: 'CommunicationPreferences',
    icon: <CommunicationPreferencesIcon />,
    open: () => safeNavigate('module-profile-Preferences'),
  },
];

interface KsNavigationMenuProps {
  isKsPlusSubscriber: boolean;
  isNonRenewing: boolean;
}

export function KsNavigationMenu({ isKsPlusSubscriber, isNonRenewing }: KsNavigationMenuProps) {
  const isEnableZephor = useCustomerFlag(FeatureFlags.EnableZephor);
  // Lists only the rows with a condition. A subscriber whose plan will not renew loses the
  // subscription row without the flag, as `true && (false || !true)` is false, and keeps it with
  // the flag. Anyone who is not a subscriber never gets it.
  const isShown: Partial<Record<MenuEntry, boolean>> = {
    ManageSubscription: isKsPlusSubscriber && (isEnableZephor || !isNonRenewing),
    PurseletTransactions: isEnableZephor,
  };
  // `??` instead of `||`, because a rule of `false` must hide its row and only a missing rule may
  // default to shown. A customer with neither plan nor flag is left with three rows: slips,
  // partner benefits and communication preferences.
  const rows = entries
    .filter(({ name }) => isShown[name] ?? true)
    .map((entry) => ({ ...entry, id: KsNavigationMenuId[entry.name], title: KsNavigationMenuTitle[entry.name] }));
  // Also the prefix of every row's test id.
  const testID = generateTestId('ks-navigation-menu');
  return (
    <View testID={testID}>
      {rows.map(({ id, title, icon, open }) => (
        <TouchableOpacity
          key={id}
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={open}
          style={styles.row}
          testID={`${testID}-${id}`}
        >
          <View style={styles.icon}>{icon}</View>
          <CustomText
            value={title}
            fontSize={14}
            lineHeight={18}
            fontFamily={Fonts.OpenSansSemiBold600}
            fontColor={theme.colors.charcoalbase}
            style={styles.title}
          />
          <ChevronRight width={9} height={16} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  icon: { width: 36, alignItems: 'center' },
  title: { flex: 1 },
});
