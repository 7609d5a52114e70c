import { safeNavigate } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getShortAddress } from '../../../customer/addresses/address';
import type { serviceOptionId } from '../../../serviceOptions';
import { type PillLayout, ServiceOptionDeliveryTimeHeader } from '../../../shop/slots/ServiceOptionDeliveryTimeHeader';
import { useDelivery, useDeliveryActions } from '../../../store';
import { SearchInput } from '../../search/header/SearchInput';
import { SearchInputTheme } from '../../search/header/themes';
import { CaretDownIcon, LocationPinIcon } from './icons';
import { TrackingBanner, useIsBannerOnPage } from './TrackingBanner';

const { colors } = theme;

export interface PillCenter {
  serviceOption: serviceOptionId;
  /** From the header's left edge. */
  centerX: number;
}

interface MainHeaderProps {
  /** Called when the customer pulls the tracking banner down. */
  onRefresh?: () => void;
  /** Drawn in the row of the pills, above the rest of the header. */
  capacityRibbonContent?: (pills: PillCenter[]) => ReactNode;
}

/** The top of Home: address, ways of delivery, search, and what is on its way. */
export function MainHeader({ onRefresh, capacityRibbonContent }: MainHeaderProps) {
  const selected = useDelivery(({ catalogue }) => catalogue.serviceOptions);
  const { updateUserSelectedServiceOptions } = useDeliveryActions().catalogue;
  const [pills, setPills] = useState<PillLayout[]>([]);
  const [pillsX, setPillsX] = useState(0);
  const isBannerOnPage = useIsBannerOnPage();

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Address />
        <View style={styles.pills} onLayout={({ nativeEvent }) => setPillsX(nativeEvent.layout.x)}>
          <ServiceOptionDeliveryTimeHeader
            showDeliveryServiceOptions
            selectedServiceOption={selected}
            onPress={updateUserSelectedServiceOptions}
            onPillLayout={setPills}
          />
        </View>
        {capacityRibbonContent?.(
          pills.map(({ serviceOption, x, width }) => ({ serviceOption, centerX: pillsX + x + width / 2 })),
        )}
      </View>
      <SearchInput
        searchInputTheme={SearchInputTheme.Light}
        showSoftInputOnFocus={false}
        navigateToSearchWhenSelected
        isNavigationFromHome
        showDeliveryServiceOptions
        trackSelectedMacroFilters
      />
      {!isBannerOnPage && <TrackingBanner onRefresh={onRefresh} />}
    </View>
  );
}

function Address() {
  const address = useDelivery(({ deliveryAddress }) => getShortAddress(deliveryAddress.deliveryAddress));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={address ? undefined : 'Delivery address'}
      accessibilityHint="Changes the delivery address"
      onPress={() => safeNavigate('kad-module-rushko-SavedLocations', { allowAddressChange: true })}
      style={styles.address}
    >
      <LocationPinIcon size={30} color={colors.brindleTeal} />
      <CustomText value={address} numberOfLines={1} fontSize={12} fontColor={colors.white} style={styles.street} />
      <CaretDownIcon size={20} color={colors.white} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.charcoalbase },
  row: {
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 8,
    paddingLeft: 10,
    paddingRight: theme.margin,
  },
  address: { flex: 1, minWidth: 90, minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  street: { flexShrink: 1 },
  pills: { flexShrink: 1 },
});
