import type { DayOpening, StoreBrandEntry } from 'kad-contracts/stores';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { BrandLogo } from '../BrandLogo';
import { weekOf } from '../storeRules';
import { TradingStatusLine, useTradingStatus } from '../TradingStatus';
import { type DropdownState, StoreDetailsDropdown } from './StoreDetailsDropdown';

const { colors } = theme;

export function BrandTradingHours({ store, ...dropdown }: DropdownState & { store: StoreBrandEntry }) {
  const { today, status } = useTradingStatus(store);
  const header = (
    <>
      <View style={styles.logo}>
        <BrandLogo brand={store.brand} />
      </View>
      {!dropdown.isOpen && (
        <TradingStatusLine today={today} status={status} testID="brand-text" style={styles.status} />
      )}
    </>
  );
  return (
    <StoreDetailsDropdown headerContent={header} {...dropdown}>
      {status && weekOf(store).map((day) => <DayRow key={day.weekDay} day={day} isToday={day === today} />)}
    </StoreDetailsDropdown>
  );
}

function DayRow({ day, isToday }: { day: DayOpening; isToday: boolean }) {
  const look = isToday
    ? { fontFamily: Fonts.OpenSansBold700, fontColor: colors.brindleTeal }
    : { fontFamily: Fonts.OpenSansRegular400, fontColor: colors.charcoalDark };
  const hours = `${day.openingTime?.value ?? ''} - ${day.closingTime?.value ?? ''}`;
  return (
    <View style={styles.day}>
      <CustomText value={day.weekDay} fontSize={14} {...look} />
      <CustomText value={day.open === false ? 'Closed' : hours} fontSize={14} {...look} />
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { padding: 5 },
  status: {
    flex: 1,
    fontSize: 14,
    fontFamily: Fonts.OpenSansBold700,
    color: colors.charcoalDark,
    textAlign: 'right',
  },
  day: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8, paddingHorizontal: 5 },
});
