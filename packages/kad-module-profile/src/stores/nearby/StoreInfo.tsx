import type { Coordinates } from 'kad-contracts/common';
import type { Store } from 'kad-contracts/stores';
import { safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { BrandLogo } from '../BrandLogo';
import { StoreBrand } from '../constants';
import { DistanceChip } from '../DistanceChip';
import { addressOf, distanceTo } from '../storeRules';
import { TradingStatusLine, useTradingStatus } from '../TradingStatus';

const { colors } = theme;

interface StoreInfoProps {
  store: Store;
  searchedCoordinates?: Coordinates;
  testID?: string;
}

export function StoreInfo({ store, searchedCoordinates, testID }: StoreInfoProps) {
  const trading = useTradingStatus(store);
  const brands = [store, ...(store.children ?? [])].filter(({ brand }) => brand !== StoreBrand.HEARTHWAY);
  return (
    <View testID={testID} style={styles.card}>
      <CustomText
        value={store.name}
        accessibilityRole="header"
        fontSize={18}
        fontFamily={Fonts.OpenSansExtraBold800}
        textTransform="uppercase"
      />
      <View style={styles.row}>
        <DistanceChip distance={distanceTo(store, searchedCoordinates)} />
        <View style={styles.fill}>
          <TradingStatusLine {...trading} style={styles.status} />
          <CustomText
            value={addressOf(store)}
            numberOfLines={1}
            fontSize={12}
            fontColor={colors.greyLighter}
            textAlign="right"
          />
        </View>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // A keyboard must be able to scroll a row that is wider than the card.
        tabIndex={brands.length > 3 ? 0 : undefined}
        contentContainerStyle={styles.logos}
      >
        {brands.map(({ name, brand }) => (
          <BrandLogo key={`${brand} ${name}`} brand={brand} />
        ))}
      </ScrollView>
      <ItemButton
        title="View Store Leaflets"
        leftIcon="Leaflet"
        onPress={() =>
          safeNavigate('module-profile-StoreLeaflets', { storeId: store.identifier, storeName: store.name })
        }
      />
      <ItemButton
        title="View Store Details"
        leftIcon="Store"
        onPress={() => safeNavigate('module-profile-StoreDetails', { store, searchedCoordinates })}
      />
    </View>
  );
}

function ItemButton({ title, leftIcon, onPress }: { title: string; leftIcon: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.4}
      onPress={onPress}
      style={[styles.row, styles.button]}
    >
      <SvgIcon icon={leftIcon} />
      <CustomText value={title} fontSize={14} fontFamily={Fonts.OpenSansBold700} style={styles.fill} />
      <SvgIcon icon="ChevronRight" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 15, borderColor: colors.skyBase },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  status: { fontSize: 12, fontFamily: Fonts.OpenSansSemiBold600, color: colors.black, textAlign: 'right' },
  fill: { flex: 1 },
  logos: { alignItems: 'center', gap: 16, paddingVertical: 8 },
  button: { minHeight: 48, paddingHorizontal: 12, borderRadius: 10, backgroundColor: colors.skyLighter },
});
