/*
 * Describes with valibot what list requests may carry, and derives the types from the same schemas
 * so that the two stay in step. Defaults are filled in while parsing, so the list code can go
 * through groups of choices and compute pages without testing for gaps.
 */
import * as v from 'valibot';
import { integer, storeContexts, text } from '../../core/schemas';

const byId = v.optional(v.object({ id: text }));
/**
 * Null and a missing value both become an empty array, which the narrowing reads as no choice
 * made.
 */
const listOf = <Entries extends v.ObjectEntries>(entries: Entries) => v.nullish(v.array(v.object(entries)), []);

export const banner = v.nullish(v.picklist(['rushko', 'curavo']));
export const userId = v.nullish(v.string());

export const listSource = v.optional(
  v.object({
    search: v.optional(v.string()),
    productFilter: byId,
    productList: byId,
    displayCategory: byId,
    productIds: v.optional(v.array(text)),
    barcode: v.optional(text),
    productAUoM: v.optional(text),
  }),
  {},
);

const narrowing = v.object({
  dealsOnly: v.nullish(v.boolean()),
  serviceOptions: listOf({ serviceOptionId: text }),
  brandOptions: listOf({ name: text }),
  departmentOptions: listOf({ displayCategoryId: text }),
  facetOptions: listOf({ attributeId: text, values: listOf({ value: text }) }),
  filterIds: v.nullish(v.array(text), []),
  banner,
});

/**
 * The direction has no default here because it depends on the field; the sorting decides it.
 */
const sorting = v.object({
  field: v.picklist(['orderCount', 'globalRateOfSale', 'lastPurchaseDate', 'name', 'price']),
  direction: v.optional(v.picklist([1, -1])),
});

/**
 * An empty default object is parsed like any other, so the defaults inside it apply too.
 */
export const listRequest = v.object({
  filter: v.object({
    showAllDisplayVariants: v.nullish(v.boolean(), false),
    showNotRangedProducts: v.nullish(v.boolean(), false),
    productListSource: listSource,
    paginationOptions: v.optional(
      v.object({ page: v.optional(integer(), 0), pageSize: v.optional(integer(1), 50) }),
      {},
    ),
    filterOptions: v.optional(narrowing, {}),
    sortOptions: v.nullish(sorting),
  }),
  userContext: v.optional(v.object({ storeContexts: v.nullish(storeContexts), userId }), {}),
  includeFilterOptions: v.optional(v.boolean()),
});

/**
 * Output types describe the values after defaults.
 */
export type ListSource = v.InferOutput<typeof listSource>;
export type Narrowing = v.InferOutput<typeof narrowing>;
export type Sorting = v.InferOutput<typeof sorting>;
export type ListFilter = v.InferOutput<typeof listRequest>['filter'];
