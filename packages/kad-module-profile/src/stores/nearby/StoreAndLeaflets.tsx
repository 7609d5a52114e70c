import { CouldNotLoad, generateTestId, type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { LocationPin } from '../../icons/location';
import { StoreAndLeafletEmpty } from '../StoreAndLeafletEmpty';
import { StoreInfo } from './StoreInfo';
import { useStores } from './useStores';

export function StoreAndLeaflets({ route }: ScreenProps<'module-profile-StoreAndLeaflets'>) {
  const { storesNearby, searchedAddress, searchedCoordinates, hasFailed, retry } = useStores(route.params);
  const count = storesNearby?.length;
  return (
    <ScreenWrapper backgroundColor={theme.colors.white}>
      {/* Another address is another list, to be read from its top. */}
      <ScrollView key={searchedAddress} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <ScreenBodyTitle title="Stores & Leaflets" divider={false} marginLeft={11} />
        <View style={styles.list}>
          <AddressPill address={searchedAddress} />
          {count ? (
            <CustomText
              value={` ${count} Nearest Store${count > 1 ? 's' : ''}`}
              fontFamily={Fonts.OpenSansRegular400}
            />
          ) : null}
          {storesNearby?.map((store, index) => (
            <StoreInfo
              key={store.identifier}
              store={store}
              searchedCoordinates={searchedCoordinates}
              testID={generateTestId(`store-info-${index}`)}
            />
          ))}
        </View>
        {count === 0 && (
          <StoreAndLeafletEmpty
            title="No Stores Found"
            description="Try searching for a different store"
            testID={generateTestId('store-not-found')}
          />
        )}
        {hasFailed && <CouldNotLoad onRetry={retry} />}
      </ScrollView>
    </ScreenWrapper>
  );
}

function AddressPill({ address }: { address: string }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint="Searches near another address"
      onPress={() => safeNavigate('module-profile-StoreLocator')}
      style={styles.pill}
    >
      <LocationPin />
      <CustomText value={address || 'Search for an address'} numberOfLines={1} fontSize={14} style={styles.address} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 40 },
  list: { gap: 10, paddingHorizontal: 16 },
  pill: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 5,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: theme.colors.skyDark,
  },
  address: { flex: 1 },
});
