import type { DeliveryCart } from 'kad-contracts/orders';
import { safeNavigate } from 'kad-engine';
import { CuravoOrderOverviewSection, getItemLabel } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { NUMBER_OF_COMPONENTS_TO_SHOW } from '../../../constants';
import { getBasketSize } from '../../../customer/cart/lineItems';
import { isProductInCart } from '../../../customer/cart/rules/carts';
import { ShoppingBagIcon } from '../../../icons/checkoutIcons';
import { ProductImageList } from '../../../shop/catalogue/ProductImageList';
import type { Product } from '../../../shop/catalogue/product';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { useMedicalAidClaims } from './useMedicalAidClaims';

interface DeliveryItemsProps {
  cart: DeliveryCart;
  /** Of all deliveries. */
  products: Product[];
  medicalAidClaimViews?: unknown[];
}

/** What a delivery brings. Medicine that a medical aid may pay for stands apart. */
export function DeliveryItems({ cart, products, medicalAidClaimViews }: DeliveryItemsProps) {
  const medicine = useMedicalAidClaims(medicalAidClaimViews, cart, products);
  const count = getBasketSize(cart) - medicine.claimableMedicineItemCount;
  const pictured = products
    .filter((product) => isProductInCart(product, cart) && !medicine.claimableProductIds.has(product.id))
    .slice(0, NUMBER_OF_COMPONENTS_TO_SHOW);

  return (
    <>
      {count > 0 && (
        <OrderInfoSection
          headerText="View or edit your products"
          bodyText={getItemLabel(count)}
          leftIcon={<ShoppingBagIcon />}
          StyledOrderInfoSectionMarginTop={8}
          contentContainerMarginLeft={8}
          onPress={() => safeNavigate('kad-module-rushko-Basket')}
          sectionBodyComponent={
            <View style={styles.pictures}>
              <ProductImageList products={pictured} />
            </View>
          }
        />
      )}
      {medicine.hasClaimableMedicine && (
        <View style={styles.medicine}>
          <CuravoOrderOverviewSection
            testID="order-summary-medicine-overview"
            subtitle="View or edit your medicine"
            numberOfItems={medicine.claimableMedicineItemCount}
            imageUris={medicine.imageUris}
            onPressHeader={() => safeNavigate('kad-module-rushko-Basket', { showPriceChange: true })}
            claimConfig={{
              title: 'Medical aid claim',
              actionLabel: 'Submit Claim',
              onPress: medicine.goToMedicalAidClaim,
            }}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { marginLeft: 58 },
  medicine: { marginTop: 16, marginBottom: -16, marginHorizontal: -8 },
});
