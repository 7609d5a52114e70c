/*
 * Draws two tiles of equal width, one for the deals and one for the vouchers. A short list ties
 * each id to its title, badge and handler, and a single map turns it into touchables. The list is
 * built inside the component because the vouchers handler needs the `balance` prop.
 */
import { generateTestId, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { openPersonalisedOffers } from '../../destinations';
import { QuickActionTitle } from '../copy';
import { MyDealsBadge, MyVouchersBadge } from './badges';

const QuickActionId = { MyDeals: 'my-deals', MyVouchers: 'my-vouchers' } as const;

export function KsQuickActions({ balance }: { balance?: string }) {
  // Until the balance is known the parameter goes out as undefined.
  const openVouchers = () => safeNavigate('module-kudo-savings-MyVouchers', { balance });
  // `Badge` holds a component rather than an element. Its capital letter matters, since JSX reads
  // a lowercase tag as a built-in element.
  const actions = [
    {
      id: QuickActionId.MyDeals,
      title: QuickActionTitle.MyDeals,
      Badge: MyDealsBadge,
      onPress: openPersonalisedOffers,
    },
    { id: QuickActionId.MyVouchers, title: QuickActionTitle.MyVouchers, Badge: MyVouchersBadge, onPress: openVouchers },
  ];
  const testID = generateTestId('ks-quick-actions');
  return (
    <View style={styles.row} testID={testID}>
      {actions.map(({ id, title, Badge, onPress }) => (
        <TouchableOpacity
          key={id}
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={onPress}
          style={styles.tile}
          testID={`${testID}-${id}`}
        >
          <View style={styles.badge}>
            <Badge />
          </View>
          <CustomText
            value={title}
            fontSize={14}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={theme.colors.charcoalbase}
          />
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The negative badge margin takes back the extra size of the artwork: 84.5 less 9.75 on both sides
 * leaves 65. A badge of another size needs another margin.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 16,
    borderRadius: 32,
    backgroundColor: '#FFFAF6',
    boxShadow: '0 4px 16px rgba(33, 43, 54, 0.08)',
  },
  badge: { margin: -9.75 },
});
