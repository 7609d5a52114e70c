/*
 * Scans a barcode, looks the product up and replaces the scanner with its product page. Each scan
 * is tracked, cancels the lookup before it and starts its own, so the latest scan decides what
 * happens. A lookup without a product keeps the scanner open and tells it so through
 * isProductAvailable.
 */
import { useNavigation } from '@react-navigation/native';
import { BarcodeScanner, FocusAwareStatusBar, isRequestCanceled, withLoader } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToBasketJourney, AnalyticsEventTypes, SearchType } from '../../analytics/constants';
import { customerOfEvent } from '../../analytics/identity';
import { goBackOrHome } from '../../navigation/resets';
import { loadProductPage } from '../../shop/catalogue/filters/loadProductPage';
import { useOpenPDP } from '../../shop/catalogue/openPDP';
import { handleSearchEventTracking } from '../../shop/catalogue/screenEvents';

export function ProductBarcodeScanner() {
  const navigation = useNavigation();
  const openPDP = useOpenPDP();
  const [isProductAvailable, setIsProductAvailable] = useState(true);
  // Kept in a ref because replacing the controller must not cause a render.
  const lookUp = useRef<AbortController>(undefined);
  // Leaving the screen cancels the lookup, so a late answer cannot navigate.
  useEffect(() => () => lookUp.current?.abort(), []);

  const findProduct = async (barcode: string) => {
    const event = { searchTerm: barcode, ...customerOfEvent(), searchType: SearchType.barcode };
    handleSearchEventTracking(AnalyticsEventTypes.MAIN_SEARCH_EVENT, event);
    // Clears the "not available" state of the previous scan while the new lookup runs.
    setIsProductAvailable(true);
    lookUp.current?.abort();
    lookUp.current = new AbortController();
    const { signal } = lookUp.current;

    const { result, error } = await withLoader(() => loadProductPage({ barcode }, { signal }));
    // The signal is checked as well as the error, as an answer may already have arrived when a
    // newer scan aborts this one. A cancelled lookup says nothing about the product.
    if (signal.aborted || isRequestCanceled(error)) return;
    const product = result?.products[0];
    // An empty page and a failure without a result both end here.
    if (!product) return setIsProductAvailable(false);
    // Goes back first, so that the product page opens on the screen before the scanner.
    goBackOrHome(navigation);
    openPDP({ product, previousJourney: AddToBasketJourney.BarcodeScan });
  };

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <BarcodeScanner
        onBarcodeScanned={findProduct}
        onClose={() => goBackOrHome(navigation)}
        isProductAvailable={isProductAvailable}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.charcoalbase },
});
