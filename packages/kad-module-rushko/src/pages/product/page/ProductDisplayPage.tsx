/*
 * Lays out the product page and joins its parts around one product record and one purchase state.
 * The record from the route shows at once and gives way to the reloaded one, which then reaches
 * the sections, the purchase hook and the close callback. Purchase controls appear in the upper
 * block and again in a footer once that block is scrolled away, both driven by the same
 * `purchase`. In a backup search the controls and the whole lower block are left out, and a backup
 * footer takes their place.
 */
import { useNavigation } from '@react-navigation/native';
import { theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UNKNOWN_COMPONENT_NAME, UNKNOWN_COMPONENT_TYPE } from '../../../analytics/constants';
import { goBackOrHome } from '../../../navigation/resets';
import { viewProduct } from '../../../shop/catalogue/marketing';
import { getDedupedDisplayVariants, hasVariants, type Product } from '../../../shop/catalogue/product';
import { type OpenSheet, ProductSheets } from '../../product-cards/card/ProductSheets';
import { BackupModeFooter } from '../backup/BackupModeFooter';
import { BackupSelectionSection, BackupSelectionSkeleton } from '../backup/BackupSelectionSection';
import { ProductInformation } from '../information/ProductInformation';
import { ProductImageSection } from '../media/ProductImageSection';
import { PurchaseControls, PurchaseFooter } from '../purchase/PurchaseControls';
import { usePurchase } from '../purchase/usePurchase';
import type { ProductDisplayRouteParams } from '../screens';
import { ProductDisplayHeader } from './ProductDisplayHeader';
import { ProductSummary } from './ProductSummary';
import { RelatedProducts } from './RelatedProducts';
import { useFreshProduct } from './useFreshProduct';
import { VariantProductCarousel } from './VariantProductCarousel';

/** Works on the basket, or with `orderGroupId` on a placed order; with `isBackupSearch` it only offers a backup. */
export function ProductDisplayPage(params: ProductDisplayRouteParams & { product: Product }) {
  const { isBackupSearch, orderGroupId, trackSelectedMacroFilters, componentTypeId, componentDisplayName } = params;
  const navigation = useNavigation();
  // The backup section waits for `isFresh`, since the route's record may hold an outdated backup.
  // While waiting, a skeleton stands in for it, except on a placed order; after a failed load
  // neither shows.
  const { product, isWaiting, isFresh } = useFreshProduct(params.product, !!orderGroupId);
  // One state serves both sheets: the heart opens `actions`, and "View All" opens `variants` with
  // a copy of the product whose variants are already deduplicated.
  const [sheet, setSheet] = useState<OpenSheet>();
  const basket = { amendOrderGroupId: orderGroupId, trackSelectedMacroFilters };

  // Kept apart from `close` because the related products need to report without leaving the page.
  // They get it only if the route brought an `onClose`.
  const reportClose = () => params.onClose?.(product);
  function close() {
    reportClose();
    goBackOrHome(navigation);
  }
  const purchase = usePurchase(product, params, close);

  // As an effect event it reads the values of the latest render without being a dependency. `||`
  // makes an empty string fall back to the unknown markers too.
  const reportVisit = useEffectEvent(() => {
    const taxonomy = [componentTypeId || UNKNOWN_COMPONENT_TYPE, componentDisplayName || UNKNOWN_COMPONENT_NAME];
    viewProduct(product, { quantity: purchase.basketQuantity, taxonomy });
  });
  // The empty list ties the report to mounting, so the reload of the product or a change of
  // quantity does not count as another visit. It goes out with the record at hand and does not
  // wait for the fresh one.
  useEffect(() => reportVisit(), []);

  // The purchase controls end the upper block, so they have left the screen once the page is scrolled by its height.
  const upperHeight = useRef(Number.POSITIVE_INFINITY);
  // The height starts at infinity, so no scroll offset can exceed it and bring up the footer
  // before the block is measured. With a height of 700, an offset of 700 still hides the footer
  // and 701 shows it.
  const [areControlsHidden, setAreControlsHidden] = useState(false);

  return (
    <View style={styles.page}>
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setAreControlsHidden(nativeEvent.contentOffset.y > upperHeight.current)}
      >
        <View
          onLayout={({ nativeEvent }) => {
            // The block is the first thing in the scroll view, so its height is also the offset of
            // its lower edge. It is measured again when its content grows, and the next scroll
            // event compares with the new value.
            upperHeight.current = nativeEvent.layout.height;
          }}
        >
          <ProductDisplayHeader
            product={product}
            onClose={close}
            onFavourite={() => setSheet({ kind: 'actions', product })}
          />
          <ProductImageSection product={product} />
          <View style={styles.details}>
            <ProductSummary product={product} quantity={purchase.quantity} amendOrderGroupId={orderGroupId} />
            {!isBackupSearch && <PurchaseControls product={product} purchase={purchase} />}
          </View>
        </View>
        {!isBackupSearch && (
          <View style={styles.lower}>
            {hasVariants(product) && (
              <VariantProductCarousel
                product={product}
                origin={{ componentTypeId, componentDisplayName, orderGroupId }}
                onViewAllPress={() =>
                  setSheet({
                    kind: 'variants',
                    product: { ...product, displayVariants: getDedupedDisplayVariants(product) },
                  })
                }
              />
            )}
            {!product.hideBackUps && isFresh && (
              <BackupSelectionSection product={product} isReadOnly={!!orderGroupId} />
            )}
            {!product.hideBackUps && isWaiting && !orderGroupId && <BackupSelectionSkeleton />}
            <RelatedProducts {...basket} productId={product.id} onClose={params.onClose && reportClose} />
            <ProductInformation product={product} />
          </View>
        )}
      </ScrollView>
      {isBackupSearch && <BackupModeFooter {...params} product={product} onClose={close} />}
      {!isBackupSearch && areControlsHidden && (
        <PurchaseFooter>
          <PurchaseControls product={product} purchase={purchase} />
        </PurchaseFooter>
      )}
      <ProductSheets {...basket} sheet={sheet} onChange={setSheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  details: { gap: 16, paddingTop: theme.padding, paddingHorizontal: theme.padding },
  lower: { paddingHorizontal: theme.padding, paddingBottom: theme.padding },
});
