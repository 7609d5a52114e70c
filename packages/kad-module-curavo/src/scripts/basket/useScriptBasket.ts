import type { CurrentScript, PharmacyPatient, ScriptProduct } from 'kad-contracts/pharmacy';
import {
  ButtonVariant,
  captureException,
  getMethodFromRegistry,
  rememberCustomer,
  safeNavigate,
  showToast,
  ToastyType,
} from 'kad-engine';
import type { RegistryMethods } from 'kad-engine/registry';
import { deliveryState } from '../../delivery';
import { maxAllowedQuantityOf } from '../cards/medication';
import { addDispensaryProductToBasketPrechecks } from './prechecks';
import { getHeldQuantity, getShownQuantity, isNewest, settleWishes, showWishes, type Wish } from './quantities';

type Cart = ReturnType<RegistryMethods['kad-module-rushko-useCart']> | undefined;
type AddToBasketType = 'add_all' | 'quick_add';

const useNoCart = () => undefined;

/** This file loads with a screen, by when the start-up has registered the basket. */
const useCart = getMethodFromRegistry('kad-module-rushko-useCart') ?? useNoCart;

/** Puts a script's medicine into the shop's basket. */
export function useScriptBasket() {
  const cart = useCart();
  return {
    /** Raises each line that can be had to its prescribed quantity, and lowers none. */
    addAll({ patient, products }: CurrentScript) {
      const wishes = (products ?? [])
        .filter((line) => line.canAddToBasket && line.isStockAvailable)
        .map((line) => ({ productId: line.productID, quantity: maxAllowedQuantityOf(line) }))
        .filter(isIncrease);
      if (wishes.length && mayBuy(patient)) request(cart, wishes, 'add_all');
    },

    setQuantity(patient: PharmacyPatient, line: ScriptProduct, quantity: number) {
      const wish = { productId: line.productID, quantity };
      if (!isIncrease(wish) || (line.isStockAvailable && mayBuy(patient))) request(cart, [wish], 'quick_add');
    },

    /** Until the carts have come, the basket shows nothing of what it holds. False when they don't come. */
    async load() {
      if (!deliveryState().cart.haveCartsLoaded) await cart?.getAndUpdateAllCarts();
      return deliveryState().cart.haveCartsLoaded;
    },

    /** Takes out what is more than these quantities, by product id. */
    lowerTo(quantities: Record<string, number>) {
      const wishes = Object.entries(quantities)
        .map(([productId, quantity]) => ({ productId, quantity }))
        .filter(({ productId, quantity }) => getShownQuantity(productId) > quantity);
      if (wishes.length) request(cart, wishes, 'quick_add');
    },
  };
}

const isIncrease = ({ productId, quantity }: Wish) => quantity > getShownQuantity(productId);

const mayBuy = ({ blocked, relationship }: PharmacyPatient) =>
  addDispensaryProductToBasketPrechecks(!!blocked, true, relationship).canAddToBasket;

let queue = Promise.resolve();

/** Shows at once, and is sent when the presses before it have been answered. */
function request(cart: Cart, wishes: Wish[], type: AddToBasketType) {
  const isSameCustomer = rememberCustomer();
  showWishes(wishes);
  queue = queue
    .then(() => send(cart, wishes.filter(isNewest), type, isSameCustomer))
    .catch((error) => {
      captureException(error);
      showUpdateFailed();
    })
    .finally(() => settleWishes(wishes));
}

async function send(cart: Cart, wanted: Wish[], addToBasketType: AddToBasketType, isSameCustomer: () => boolean) {
  let wishes = wanted;
  if (!deliveryState().cart.haveCartsLoaded) {
    // Counted from an empty basket, a wish could lower what the loaded one holds.
    await cart?.getAndUpdateAllCarts();
    wishes = wanted.filter(({ productId, quantity }) => quantity > getHeldQuantity(productId));
  }
  if (!wishes.length || !isSameCustomer()) return;
  if (!deliveryState().cart.haveCartsLoaded) return showUpdateFailed();
  const products = await loadProducts(wishes.map(({ productId }) => productId));
  if (!isSameCustomer()) return;
  const lines = wishes.flatMap(({ productId, quantity }) => {
    const product = products?.find(({ id }) => id === productId);
    return product ? { product, quantity, addToBasketType } : [];
  });
  if (!cart || lines.length < wishes.length) showUpdateFailed();
  // Without a result the basket has told the customer itself.
  const carts = await cart?.addProductsToCart(lines);
  if (!carts) return;
  cart?.updateCartsAndGetPromotions(carts.newSixtyMinCart, carts.newOneDayCart);
  if (addToBasketType === 'add_all' && lines.length === wishes.length) {
    showToast({
      message: 'Products added to basket',
      type: ToastyType.Info,
      primaryActionTitle: 'Open Basket',
      primaryActionButtonVariant: ButtonVariant.SecondaryAction,
      primaryAction: () => safeNavigate('kad-module-rushko-Basket'),
    });
  }
}

async function loadProducts(productIds: string[]) {
  const getProductsFilter = getMethodFromRegistry('kad-module-rushko-getProductsFilter');
  const toProduct = getMethodFromRegistry('kad-module-rushko-handleProductResponseMapping');
  if (!getProductsFilter || !toProduct) return undefined;
  const { storeContexts } = deliveryState().catalogue;
  const { result } = await getProductsFilter({
    filter: { productListSource: { productIds }, paginationOptions: { page: 0, pageSize: productIds.length } },
    userContext: { storeContexts },
  });
  return result?.products?.map((item) => toProduct(item, storeContexts, result.bonusBuys));
}

const showUpdateFailed = () =>
  showToast({ message: 'Failed to update your basket.', type: ToastyType.Error, hasDismissButton: true });
