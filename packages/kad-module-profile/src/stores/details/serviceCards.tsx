import { CustomText, Fonts } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { AvailableStores } from '../constants';
import { type DropdownState, StoreDetailsDropdown } from './StoreDetailsDropdown';

export function StoreFacilities({
  facilities,
  departments,
  ...dropdown
}: DropdownState & { facilities: string[]; departments: string[] }) {
  return (
    <StoreDetailsDropdown
      headerContent={<CardTitle icon="StoreFacilitiesIcon" title="Store Facilities" />}
      {...dropdown}
    >
      <View style={styles.columns}>
        <Column title="CONVENIENT FACILITIES" lines={facilities} />
        <Column title="DEPARTMENTS" lines={departments} />
      </View>
    </StoreDetailsDropdown>
  );
}

const counterIcons = new Map<string, string>([
  [AvailableStores.PARTNER_COUNTER_A, 'PartnerCounterLogoA'],
  [AvailableStores.PARTNER_COUNTER_B, 'PartnerCounterLogoB'],
  [AvailableStores.PARTNER_COUNTER_C, 'PartnerCounterLogoC'],
  [AvailableStores.TIXORA, 'Tixora'],
  [AvailableStores.VEGAN, 'Vegan'],
  [AvailableStores.HALAAL_BAKERY, 'Halal'],
  [AvailableStores.VEGETARIAN, 'Vegetarian'],
  [AvailableStores.KOSHER, 'Kosher'],
  [AvailableStores.ORGANIC, 'Organic'],
  [AvailableStores.HALAAL_DELI, 'Halal'],
]);

export function AvailableAtStore({ availableInStore, ...dropdown }: DropdownState & { availableInStore: string[] }) {
  return (
    <StoreDetailsDropdown
      headerContent={<CardTitle icon="AvailableAtStoreIcon" title="Available at Store" />}
      {...dropdown}
    >
      <View style={styles.grid}>
        {availableInStore.map((entry) => (
          <View key={entry} style={styles.counter}>
            <SvgIcon icon={counterIcons.get(entry) ?? 'Store'} width={32} height={32} />
            <CustomText
              value={entry === AvailableStores.HALAAL_BAKERY ? 'Halal Bakery' : entry}
              {...regular}
              style={styles.fill}
            />
          </View>
        ))}
      </View>
    </StoreDetailsDropdown>
  );
}

function CardTitle({ icon, title }: { icon: string; title: string }) {
  return (
    <>
      <SvgIcon icon={icon} />
      <CustomText value={title} {...bold} />
    </>
  );
}

function Column({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={[styles.fill, styles.column]}>
      <CustomText value={title} {...bold} style={styles.columnTitle} />
      {lines.map((line) => (
        <CustomText key={line} value={line} {...regular} />
      ))}
    </View>
  );
}

const regular = { fontSize: 14, fontFamily: Fonts.OpenSansRegular400 };
const bold = { fontSize: 14, fontFamily: Fonts.OpenSansBold700 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  columns: { flexDirection: 'row', gap: 12, marginTop: 20 },
  column: { gap: 5 },
  columnTitle: { height: 50 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginTop: 16 },
  counter: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 10 },
});
