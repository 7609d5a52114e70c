/*
 * Puts a whole set of products into the basket with one press of a footer button. The given lines
 * are filtered, turned into basket quantities, reported to marketing and analytics, and then
 * written to the cart. Each step works on the result of the one before, and the toast with its way
 * to the basket comes only after the write has succeeded.
 */
import { ButtonVariant, safeNavigate, showToast, ToastyType, useSendOnce, withLoader } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { AddToBasketType, type AnalyticsEventTypes } from '../../../analytics/constants';
import { handleCartsUpdateToServerEventTracking, trackGoToCartViaToasty } from '../../../customer/cart/basketEvents';
import { addProductsToCart, addToQuantities } from '../../../customer/cart/changeManyLines';
import { serviceOptionId } from '../../../serviceOptions';
import { itemAddedToCart } from '../../../shop/catalogue/marketing';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import { checkProductAvailability, type Product } from '../../../shop/catalogue/product';
import { Footer } from '../../../ui/Footer';

interface Addition {
  /** Added to what the basket holds, except unavailable products, and airtime and vouchers, which no basket takes. */
  lines: { product: Product; quantity: number }[];
  /**
   * The event under which the addition is reported, so that each screen using the button can have
   * its own.
   */
  event: AnalyticsEventTypes;
  /** Where in My Shop the products were found, for the marketing service. */
  section: string;
  /**
   * Set on each cart line. The analytics event does not use it and carries `AddAllToBasket` in any
   * case.
   */
  addToBasketType?: AddToBasketType;
}

/**
 * `disabled` is split off for the button; the remaining props are exactly what `addAll` takes.
 */
export function AddAllToBasket({ disabled, ...addition }: Addition & { disabled?: boolean }) {
  const { send } = useSendOnce(() => addAll(addition));
  return (
    <Footer>
      <Button
        title="Add All to Basket"
        buttonColor={theme.colors.raDerizuFauxSalmon}
        titleColor={theme.colors.white}
        fontFamily={Fonts.OpenSansExtraBold800}
        borderRadius={theme.borderRadius}
        width="100%"
        disabled={disabled}
        onPress={() => send()}
      />
    </Footer>
  );
}

/**
 * Ends early without a toast in two cases: when no quantities could be worked out, before anything
 * is reported, and when the cart write does not succeed.
 */
async function addAll({ lines, event, section, addToBasketType }: Addition) {
  // Of three lines, one unavailable and one digital, a single line goes on. The customer is not
  // told here about those left out.
  const available = lines.filter(
    ({ product }) => checkProductAvailability(product) && product.serviceOptionId !== serviceOptionId.Digital,
  );
  // From here on only `items` counts: quantity and weight range are read from it and no longer
  // from `lines`.
  const items = await withLoader(() => addToQuantities(available), { isTransparent: true });
  if (!items) return;

  // Sent once per product, with a taxonomy such as "My Shop", "Rapid Reorder".
  for (const { product, quantity } of items) itemAddedToCart(product, { quantity, taxonomy: ['My Shop', section] });
  // One event for the whole set, unlike the marketing calls above. The price is worked out for the
  // selected weight range, so it matches the weight that is added.
  handleCartsUpdateToServerEventTracking(event, {
    add_to_basket_type: AddToBasketType.AddAllToBasket,
    productData: items.map(({ product, quantity, selectedWeightRange }) => ({
      id: product.id,
      displayName: product.displayName,
      price: calculateWeightedPrice(product, selectedWeightRange),
      productQuantityAdded: quantity,
    })),
  });

  // The basket tells of its own failures.
  const isAdded = await withLoader(() => addProductsToCart(items.map((item) => ({ ...item, addToBasketType }))), {
    isTransparent: true,
  });
  if (!isAdded) return;
  showToast({
    message: 'Products added to basket',
    type: ToastyType.Info,
    primaryActionTitle: 'Open Basket',
    primaryActionButtonVariant: ButtonVariant.SecondaryAction,
    primaryAction() {
      safeNavigate('kad-module-rushko-Basket');
      trackGoToCartViaToasty();
    },
  });
}
