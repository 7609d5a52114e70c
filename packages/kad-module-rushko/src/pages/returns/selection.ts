import type { ClaimReason, ProductPhoto } from 'kad-contracts/claims';
import type { Eligibility, ReturnableItem, ReturnableOrder, ReturnCollectionReason } from 'kad-contracts/returns';
import { EligibilityType, ReturnEligibility } from '../../customer/returns/constants';

/** A ticked product, with the answers given about it so far. */
export interface SelectedReturnItem extends ReturnableItem {
  reasons?: ClaimReason[];
  eligibilityType?: EligibilityType;
  selectedQuantity?: number;
  selectedReason?: ClaimReason;
  damagedProductImages?: ProductPhoto[];
  additionalNotes?: string;
  skip?: boolean;
}

export interface ReturnSelectionGroup {
  name: typeof ReturnEligibility.Return | typeof ReturnEligibility.Credit;
  products: SelectedReturnItem[];
}

/** What the later steps need of the order group. */
export interface OrderGroupData {
  orderGroupId: string;
  orders: ReturnableOrder[];
  /** Cents. */
  minimumReturnValue?: number;
  priceFactor?: number;
}

/** The group decides: one item without reasons for a credit makes all of its items returns. */
export function selectedItemOf(
  item: ReturnableItem,
  { orderItems }: Eligibility,
  collectionReasons?: ReturnCollectionReason[],
): SelectedReturnItem {
  const picked = { ...item, selectedQuantity: 1 };
  if (orderItems.every(({ creditRequestReasons }) => creditRequestReasons))
    return { ...picked, eligibilityType: EligibilityType.requestCredit, reasons: item.creditRequestReasons };
  const reasons = collectionReasons?.map(({ reason, ...rest }) => ({ ...rest, name: reason }));
  return { ...picked, eligibilityType: EligibilityType.returnable, reasons };
}

/** The return first; a group without products is left out. */
export function groupsOf(items: SelectedReturnItem[]): ReturnSelectionGroup[] {
  const ofType = (type: EligibilityType) => items.filter(({ eligibilityType }) => eligibilityType === type);
  return [
    { name: ReturnEligibility.Return, products: ofType(EligibilityType.returnable) },
    { name: ReturnEligibility.Credit, products: ofType(EligibilityType.requestCredit) },
  ].filter(({ products }) => products.length > 0);
}

export const productsOf = (groups: ReturnSelectionGroup[], name: ReturnSelectionGroup['name']) =>
  groups.find((group) => group.name === name)?.products ?? [];

export const itemsOfOrder = ({ eligibilities }: ReturnableOrder) =>
  (eligibilities ?? []).flatMap(({ orderItems }) => orderItems);

export const isSameItem =
  ({ orderItemId }: ReturnableItem) =>
  (other: ReturnableItem) =>
    other.orderItemId === orderItemId;

type Priced = Pick<SelectedReturnItem, 'pricePerItem' | 'selectedQuantity'>;

const centsOf = (items: Priced[], missingQuantity: number) =>
  items.reduce((sum, item) => sum + (item.pricePerItem ?? 0) * (item.selectedQuantity ?? missingQuantity), 0);

/** In cents, for the minimum value of a collection. */
export const getTotal = (items: Priced[]) => centsOf(items, 0);

export const getTotalInRands = (items: Priced[]) => centsOf(items, 1) / 100;

/** Counts the delivered quantities, not the chosen ones. */
export const getSelectedItemsCount = (items: Pick<ReturnableItem, 'quantity'>[]) =>
  items.reduce((count, { quantity }) => count + (quantity ?? 1), 0);

export const itemCountText = (count: number) => `${count} Item${count > 1 ? 's' : ''}`;
