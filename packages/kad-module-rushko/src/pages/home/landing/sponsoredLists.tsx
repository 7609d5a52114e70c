import type { SponsoredList } from 'kad-contracts/pages';
import { type ApiFailed, ask, isRequestCanceled, safeNavigate, showToast, ToastyType, withLoader } from 'kad-engine';
import { CustomText, Fonts } from 'kad-ui-library';
import { AddToBasketType, AnalyticsEventTypes } from '../../../analytics/constants';
import { handleCartsUpdateToServerEventTracking } from '../../../customer/cart/basketEvents';
import { addProductsToCart, addToQuantities } from '../../../customer/cart/changeManyLines';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { itemAddedToCart } from '../../../shop/catalogue/marketing';
import { SponsoredListType } from '../../../shop/catalogue/merchandising';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import { checkProductAvailability, getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { pagesApi } from '../api';

const FAILURE_TEXT = 'Something went wrong, please try again later';
const CONTINUE: [string] = ['Continue Shopping'];

/** Puts one of each product of a recipe's list into the basket, and opens that. */
export const handleSponsoredListDeepLink = (listId: string) =>
  withLoader(async () => {
    const response = await pagesApi.getSponsoredListById(listId);
    if (!response.ok) return tellOfFailedCall(response, messageOf(response));
    const list = response.result.item;
    if (!list) return tellOfFailure();
    if (list.type === SponsoredListType.add_to_cart) await addAll(list);
  });

async function addAll(list: SponsoredList) {
  const productIds = list.products?.map(({ id }) => id) ?? [];
  if (!productIds.length) return tellOfFailure();
  const response = await loadProductPage({
    productIds,
    url: PRODUCT_LIST_PAGE_PATH,
    showAllDisplayVariants: true,
    limit: productIds.length,
  });
  if (!response.ok) return tellOfFailedCall(response);
  const { products } = response.result;
  if (!products.length) return ask({ title: FAILURE_TEXT, primary: CONTINUE });

  const available = products.filter((product) => checkProductAvailability(product, true));
  const lines = await addToQuantities(available.map((product) => ({ product, quantity: 1 })));
  if (!lines) return;
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.ADD_ALL_TO_CART_SPONSORED_LIST, {
    productData: lines.map(({ product, selectedWeightRange }) => ({
      id: product.id,
      displayName: product.displayName,
      price: calculateWeightedPrice(product, selectedWeightRange),
      productQuantityAdded: 1,
    })),
    product_quantity_added: lines.length,
    add_to_basket_type: AddToBasketType.AddAllToBasket,
    list_name: list.name,
  });
  for (const product of available) itemAddedToCart(product);

  // The basket tells of its own failures.
  if (lines.length && !(await addProductsToCart(lines))) return;
  safeNavigate('kad-module-rushko-Basket');
  tellOfUnavailable(products.filter((product) => !available.includes(product)));
}

function tellOfUnavailable(products: Product[]) {
  if (!products.length) return;
  const names = products.map((product) => getProductDisplayName(product)).join(', ');
  showToast({
    message: `Out of stock, so not added: ${names}`,
    type: ToastyType.Info,
    hasDismissButton: true,
    toastyTimer: 8000,
  });
}

function messageOf({ error }: ApiFailed) {
  const body: unknown = error?.response?.data;
  const message = typeof body === 'object' && body && 'message' in body && body.message;
  return typeof message === 'string' && message ? message : undefined;
}

function tellOfFailedCall({ error }: ApiFailed, text?: string) {
  if (!isRequestCanceled(error)) tellOfFailure(text);
}

function tellOfFailure(text = FAILURE_TEXT) {
  ask({
    message: <CustomText value={text} fontSize={18} fontFamily={Fonts.OpenSansBold700} textAlign="center" />,
    primary: CONTINUE,
  });
}
