/*
 * Shows one of three history tabs at a time and holds the chosen tile and the search term that
 * they share. An order id in the route is handed to the product tab, which reports back once the
 * order was viewed, and the id is then removed from the route.
 */
import type { ScreenProps } from 'kad-engine';
import { ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillPaymentsTab } from '../bills/BillPaymentsTab';
import { DigitalDeliveryTileId } from '../constants';
import { ContactsTab } from './ContactsTab';
import { ProductDetailsTab } from './ProductDetailsTab';

export function DigitalDeliveriesHistory({
  route,
  navigation,
}: ScreenProps<'kad-module-rushko-DigitalDeliveriesHistory'>) {
  const [activeTileId, setActiveTileId] = useState<DigitalDeliveryTileId>(DigitalDeliveryTileId.PRODUCT_DETAILS);
  const [searchTerm, setSearchTerm] = useState('');

  // Clears the term as well, so that a search typed on one tile doesn't filter the next.
  const handleTilePress = (tileId: DigitalDeliveryTileId) => {
    setActiveTileId(tileId);
    setSearchTerm('');
  };
  const tab = { activeTileId, handleTilePress, searchTerm, setSearchTerm };

  // "View Details" may be pressed while this screen is open on another tile.
  const autoOpenOrderId = route.params?.digitalOrderId;
  const [seenOrderId, setSeenOrderId] = useState(autoOpenOrderId);
  // Compared during render and not in an effect, so React renders again with the right tile before
  // it draws the old one. Without the update of seenOrderId the renders would never settle.
  if (autoOpenOrderId !== seenOrderId) {
    setSeenOrderId(autoOpenOrderId);
    // When the id is cleared after viewing, the tile and the search stay as they are. The same id
    // can then count as new the next time.
    if (autoOpenOrderId) handleTilePress(DigitalDeliveryTileId.PRODUCT_DETAILS);
  }

  return (
    <ScreenWrapper>
      <View testID="digital-deliveries-history-screen" style={styles.screen}>
        {activeTileId === DigitalDeliveryTileId.PRODUCT_DETAILS && (
          <ProductDetailsTab
            {...tab}
            autoOpenOrderId={autoOpenOrderId}
            onAutoOpenOrderViewed={() => navigation.setParams({ digitalOrderId: undefined })}
          />
        )}
        {activeTileId === DigitalDeliveryTileId.CONTACTS && <ContactsTab {...tab} />}
        {activeTileId === DigitalDeliveryTileId.BILL_PAYMENTS && <BillPaymentsTab {...tab} />}
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
