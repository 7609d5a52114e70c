import { CustomText, ScreenBodyTitle, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { OrderSearchInput } from '../../orders/history/OrderSearchInput';
import { DigitalDeliveryTileId } from '../constants';
import { digitalDeliveryImages } from '../pictures';
import { text } from '../textStyles';

/** What the screen hands to each of its tabs. */
export interface TabProps {
  activeTileId: DigitalDeliveryTileId;
  handleTilePress: (tileId: DigitalDeliveryTileId) => void;
  searchTerm: string;
  setSearchTerm: (term: string) => void;
}

const TILES = [
  { id: DigitalDeliveryTileId.PRODUCT_DETAILS, label: 'Product\nDetails', Picture: digitalDeliveryImages.voucher },
  { id: DigitalDeliveryTileId.CONTACTS, label: 'My\nContacts', Picture: digitalDeliveryImages.contacts },
  { id: DigitalDeliveryTileId.BILL_PAYMENTS, label: 'My Bill\nPayments', Picture: digitalDeliveryImages.bills },
];

/** The title, the tiles and, with a placeholder, the search box. */
export function ListHeader({ searchPlaceholder, ...tab }: TabProps & { searchPlaceholder?: string }) {
  return (
    <View testID="digital-products-header" style={styles.header}>
      <View>
        {/* The title's own panel is padded by 5. */}
        <ScreenBodyTitle title="AIRTIME, VOUCHERS & BILL PAYMENTS" divider={false} marginLeft={-5} />
        <HorizontalLineDivider />
      </View>
      <View testID="digital-deliveries-tiles-container" role="tablist" style={styles.tiles}>
        {TILES.map(({ id, label, Picture }) => (
          <TouchableOpacity
            key={id}
            role="tab"
            aria-selected={id === tab.activeTileId}
            accessibilityLabel={label.replace('\n', ' ')}
            testID={`tile-${id}`}
            activeOpacity={0.7}
            onPress={() => tab.handleTilePress(id)}
            style={[styles.tile, id === tab.activeTileId && styles.activeTile]}
          >
            <Picture testID={`tile-icon-${id}`} />
            <CustomText value={label} style={[text.bold, text.small, text.centred, styles.label]} />
          </TouchableOpacity>
        ))}
      </View>
      {!!searchPlaceholder && (
        <View testID="digital-products-search">
          <OrderSearchInput
            placeholder={searchPlaceholder}
            value={tab.searchTerm}
            onChangeText={tab.setSearchTerm}
            isSearching={!!tab.searchTerm}
            onClear={() => tab.setSearchTerm('')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20, paddingBottom: 20 },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  tile: {
    flex: 1,
    maxWidth: 106,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: theme.colors.white,
    boxShadow: '0 2px 10px rgba(22, 28, 35, 0.14)',
  },
  activeTile: { backgroundColor: '#DEF4F580' },
  label: { lineHeight: 16 },
});
