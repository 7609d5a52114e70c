import { CouldNotLoad, generateTestId, type ScreenProps } from 'kad-engine';
import { ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StoreAndLeafletEmpty } from '../StoreAndLeafletEmpty';
import { StoreLeaflet } from './StoreLeaflet';
import { useStoreDetails } from './useStoreDetails';

export function StoreLeaflets({ route }: ScreenProps<'module-profile-StoreLeaflets'>) {
  const { storeId, storeName } = route.params;
  const { storesLeaflets, hasFailed, retry } = useStoreDetails(storeId);
  return (
    <ScreenWrapper backgroundColor={theme.colors.white}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <ScreenBodyTitle title={storeName} fontSize={24} divider={false} marginLeft={13} />
        <View style={styles.grid}>
          {storesLeaflets?.map(({ name, url, imageUrl }) => (
            <StoreLeaflet key={name} leafletName={name} leafletUrl={url} leafletImage={imageUrl} />
          ))}
        </View>
        {storesLeaflets?.length === 0 && (
          <StoreAndLeafletEmpty
            title="No Leaflets Found"
            description="Try selecting a different store"
            testID={generateTestId('leaflet-not-found')}
          />
        )}
        {hasFailed && <CouldNotLoad onRetry={retry} />}
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12 },
});
