import type { LineItem } from 'kad-contracts/orders';
import { captureException, rememberCustomer } from 'kad-engine';
import { AddToBasketJourney } from '../../../analytics/constants';
import { openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';
import { asRemoved } from '../lineItems';
import { showProductLimitToast, showUpdateFailedToast } from '../messages/toasts';
import { findLineElsewhere } from '../rules/carts';
import { isProductLimitExceeded } from '../rules/limits';
import { getOrCreateLineItem, type LineChange } from '../rules/newLineItem';
import type { CartUpdateResult } from '../rules/responses';
import { selectLineItem, selectLineItemServiceOption } from '../selectors';
import { enqueueAfterTaps, isDebouncing } from '../sync/debounce';
import { asCartUpdate, getLocalCarts, writeLines } from '../sync/localCarts';
import { hasFirstLoadFailed, replaceBothCarts } from '../sync/refresh';
import { sendCartUpdate } from '../sync/sendCartUpdate';
import { sendDebounced } from '../sync/sendTaps';
import { CartUpdateQueue } from '../sync/updateQueue';
import type { CartUpdateRequest } from '../sync/updateRequest';
import { calculateTotalForCart } from '../totals';
import { approveLineChange } from './checks';
import { type TrackedLineChange, trackLineItemChange } from './trackLineItemChange';

export interface UpsertLineItemProps
  extends Omit<TrackedLineChange, 'product'>,
    Pick<CartUpdateRequest, 'isOrderCart' | 'inPlaceEdit'> {
  product?: Product | null;
  /** The change is made on the Basket screen. */
  isBasket?: boolean;
}

/** Sets the quantity of a product's line. The store shows it at once; the promise ends when the server has answered. */
export async function upsertLineItem({ product, ...change }: UpsertLineItemProps): Promise<void> {
  if (!product) return;
  if (change.isIncrease && !change.isOrderCart && hasFirstLoadFailed()) {
    const [counted] = await countFromServerCarts([{ ...change, product }]);
    return counted && setLine(counted);
  }
  return setLine({ ...change, product });
}

async function setLine({ product, ...change }: UpsertLineItemProps & { product: Product }) {
  const { quantity, isIncrease, selectedWeightRange, componentTypeId, componentDisplayName, screenId, componentId } =
    change;
  try {
    trackLineItemChange({ ...change, product });
    if (isIncrease && isProductLimitExceeded(product.productServiceOptions, quantity)) {
      showProductLimitToast(product, quantity);
    } else if (!selectedWeightRange && (product.variableWeightOptions?.length ?? 0) > 1) {
      openPDP({ product, componentTypeId, componentDisplayName, screenId, componentId });
    } else {
      await asCartUpdate(() => changeLine(product, change));
    }
  } catch (error) {
    captureException(error);
    withdrawAnnouncement();
    showUpdateFailedToast();
  }
}

async function changeLine(product: Product, change: UpsertLineItemProps) {
  const { isIncrease = false, isBasket, isOrderCart, inPlaceEdit } = change;
  // A product that is chosen as a backup may overfill the cart.
  const isNaiveUpdate = change.addToBasketJourney === AddToBasketJourney.BackupSearch;
  const lineItem = lineFor({ ...change, product });

  CartUpdateQueue.setQueueBusy(true);
  const approval = approveLineChange(lineItem, product, {
    isIncrease,
    isBasket,
    allowExceedingCartLimit: isNaiveUpdate,
  });
  // Only a question is awaited: any other change is in the store before the press handler returns.
  if (approval === true || (await approval)) {
    await writeAndSend([lineItem], isIncrease, { isOrderCart, inPlaceEdit, isNaiveUpdate });
  } else withdrawAnnouncement();
}

/** Takes a group of one cart's lines out. */
export async function removeBrandLineItems(lineItems: LineItem[]): Promise<void> {
  if (new Set(lineItems.map((line) => line.serviceOptionId)).size !== 1) return;
  await asCartUpdate(() => writeAndSend(lineItems.map(asRemoved), false));
}

/**
 * Sets many lines in one call, whatever the carts' item limits. Pass the result to `updateCartsAndGetPromotions`;
 * without one the lines were not saved, and the customer has been told.
 */
export async function addProductsToCart(changes: LineChange[]): Promise<CartUpdateResult | undefined> {
  const items = hasFirstLoadFailed() ? await countFromServerCarts(changes) : changes;
  if (!items.length) return undefined;
  return asCartUpdate(async () => {
    const lineItems: LineItem[] = [];
    for (const { product, quantity, addToBasketType, selectedWeightRange } of items) {
      const addToBasketJourney = AddToBasketJourney.MyShopMyProducts;
      const lineItem = lineFor({ product, quantity, addToBasketType, addToBasketJourney, selectedWeightRange });
      if (!approveLineChange(lineItem, product, { isIncrease: true, allowExceedingCartLimit: true })) continue;
      writeLines([lineItem]);
      lineItems.push(lineItem);
    }
    return (await enqueueAfterTaps(() => sendCartUpdate({ lineItems, isNaiveUpdate: true }))) ?? undefined;
  });
}

/**
 * Quantities that were counted from carts that never loaded would lower the server's lines. Gives them counted from
 * those lines; or none, with a toast, while the carts still cannot be loaded.
 */
async function countFromServerCarts<Change extends LineChange>(changes: Change[]): Promise<Change[]> {
  const held = ({ product, selectedWeightRange }: Change) =>
    selectLineItem(deliveryState(), product.id, selectedWeightRange)?.quantity ?? 0;
  const additions = changes.map((change) => ({ change, added: change.quantity - held(change) }));
  const isSameCustomer = rememberCustomer();
  const carts = await replaceBothCarts();
  if (!isSameCustomer()) return [];
  if (!carts) showUpdateFailedToast();
  return carts ? additions.map(({ change, added }) => ({ ...change, quantity: held(change) + added })) : [];
}

/** The line is looked up in the store: the one that a view rendered may be a tap behind. */
function lineFor(change: LineChange): LineItem {
  const { product, quantity, selectedWeightRange = change.existingLineItem?.selectedWeightRange } = change;
  const stored = selectLineItem(deliveryState(), product.id, selectedWeightRange);
  // A removal goes to the cart that holds the line, wherever so small a quantity would belong.
  const lineItemServiceOptionId =
    (quantity === 0 ? stored?.serviceOptionId : undefined) ??
    change.lineItemServiceOptionId ??
    selectLineItemServiceOption(deliveryState(), product, quantity);
  return getOrCreateLineItem({
    ...change,
    existingLineItem: stored ?? change.existingLineItem,
    lineItemServiceOptionId,
  });
}

function writeAndSend(lineItems: LineItem[], isIncrease: boolean, route?: Partial<CartUpdateRequest>) {
  const carts = getLocalCarts();
  const serviceOptionId = lineItems[0]?.serviceOptionId;
  const tap = {
    serviceOptionId,
    isIncrease,
    isLineItemRemoved: lineItems.every(({ quantity }) => quantity === 0),
    previousCartTotal: calculateTotalForCart(carts, serviceOptionId),
  };
  const vacatedLines = lineItems.flatMap((line) => findLineElsewhere(carts, line) ?? []).map(asRemoved);
  CartUpdateQueue.setQueueBusy(true);
  writeLines(lineItems);
  return sendDebounced({ ...route, lineItems, vacatedLines, tap });
}

/** The flag stays up for an earlier tap that has yet to be sent. */
const withdrawAnnouncement = () => CartUpdateQueue.setQueueBusy(isDebouncing());
