/*
 * Turns the store contexts of a delivery address into the shapes that request headers and bodies
 * take, and tells when the stores have changed. Missing contexts count as an empty list, except in
 * the slot request, which is then null.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import { serviceOptionId } from '../serviceOptions';
import { sameIds } from '../text/ids';

/** The stores as the orders service takes them. */
export interface StoreServiceInfo {
  storeId: string;
  servedServiceOptions: serviceOptionId[];
}

/** The stores as the capacity service takes them. */
export interface SlotRequestBody {
  storeIds: string[];
  serviceOptions: serviceOptionId[];
  storeContexts: StoreContext[];
}

type StoreContexts = StoreContext[] | null | undefined;

/** With repeats, as the request headers carry them. */
export function getStoreIds(contexts: StoreContexts): string[] {
  return contexts?.map(({ storeId }) => storeId) ?? [];
}

/**
 * Each store once, in the order in which it first appears: a, b, a gives a, b.
 */
export function getStoreIdsByStoreContexts(contexts: StoreContexts): string[] {
  return [...new Set(getStoreIds(contexts))];
}

const optionsWithFirstSlots: serviceOptionId[] = [
  serviceOptionId.SixtyMinute,
  serviceOptionId.OneDay,
  serviceOptionId.OneDayCollection,
];

/**
 * Options outside the short list above are dropped, so the result can be empty even when the
 * stores serve something.
 */
export function getServiceOptionIdsByStoreContexts(contexts: StoreContexts): serviceOptionId[] {
  return allServiceOptions(contexts).filter((option) => optionsWithFirstSlots.includes(option));
}

export function getSlotRequestBody(storeContexts: StoreContexts): SlotRequestBody | null {
  // An empty list is treated like a missing one, so a body that exists names at least one store.
  if (!storeContexts?.length) return null;
  return {
    storeIds: getStoreIdsByStoreContexts(storeContexts),
    serviceOptions: allServiceOptions(storeContexts),
    storeContexts,
  };
}

/**
 * A context without options adds nothing, and missing contexts give an empty list.
 */
function allServiceOptions(contexts: StoreContexts): serviceOptionId[] {
  return [...new Set(contexts?.flatMap((context) => context.serviceOptionIds ?? []))];
}

export function mapToStoreServiceInfo({ storeId, serviceOptionIds }: StoreContext): StoreServiceInfo {
  return { storeId, servedServiceOptions: serviceOptionIds ?? [] };
}

/**
 * Having no earlier contexts counts as a change, even when the next list is empty.
 */
export const hasStoreContextsChanged = (previous: StoreContexts, next: StoreContext[]) =>
  !previous || !sameIds(getStoreIds(previous), getStoreIds(next));
