/*
 * Turns a list request into the products a customer is shown, and counts the choices that could
 * narrow that list. Both start from the same candidates: what the source finds, less the products
 * that are not listed, not ranged or not under the banner. Narrowing comes next, and only then is
 * a family cut down to one product. Sorting comes last, and paging is left to the caller.
 */
import type { FilterOptions } from 'kad-contracts/catalogue';
import { dealFor } from '../deals';
import { serviceOptionFor } from '../offer';
import { categoryId, type Product } from '../product';
import { offerFor, type Shopper } from '../productItem';
import { destinations, pharmacy } from './destinations';
import { facets } from './facets';
import type { ListFilter, Narrowing } from './request';
import { sorted } from './sorting';
import { find } from './sources';

/** What decides a list before the customer narrows or sorts it. */
interface Scope extends Pick<ListFilter, 'productListSource'> {
  showAllDisplayVariants?: boolean;
  showNotRangedProducts?: boolean;
  filterOptions: Pick<Narrowing, 'banner'>;
}

const SERVICE_NAMES = new Map([
  ['sixty-min-delivery', '60 Minutes'],
  ['one-day-delivery', 'Hyper'],
  ['digital', 'Digital'],
]);

/**
 * Any banner but this one, or none at all, lets every product through.
 */
export const isUnderBanner = (product: Product, banner: Narrowing['banner']) =>
  banner !== 'curavo' || pharmacy.holds(product);

/**
 * Returns the family cut as a function instead of applying it, because it must follow the
 * narrowing. If a family has a small and a large pack and a filter keeps only the large one, the
 * large one is shown; cutting first could have left neither.
 */
function listIn(shopper: Shopper, scope: Scope, withBulk = false) {
  const { products, named } = find(shopper, scope.productListSource, withBulk);
  const candidates = products.filter((product) => {
    const { isListed, isRanged } = offerFor(shopper, product);
    return isListed && (isRanged || scope.showNotRangedProducts) && isUnderBanner(product, scope.filterOptions.banner);
  });
  // Keeps the first of each family in the list it is given, besides products without a family and
  // those asked for by name.
  const oneOfEachFamily = (list: Product[]) =>
    list.filter(
      (product) =>
        !product.family || named.includes(product) || list.find(({ family }) => family === product.family) === product,
    );
  return { candidates, shownOf: scope.showAllDisplayVariants ? (list: Product[]) => list : oneOfEachFamily };
}

/** The whole list, of which the caller takes a page. */
export function productList(shopper: Shopper, filter: ListFilter): Product[] {
  const hasChosenHyper = filter.filterOptions.serviceOptions.some(
    ({ serviceOptionId }) => serviceOptionId === 'one-day-delivery',
  );
  // Bulk products join the list only once the customer has chosen their service.
  const { candidates, shownOf } = listIn(shopper, filter, hasChosenHyper);
  const list = shownOf(candidates.filter((product) => passes(shopper, product, filter.filterOptions)));
  return filter.sortOptions ? sorted(shopper, list, filter.sortOptions) : list;
}

/** Choices of one group widen the list, groups narrow it. */
function passes(shopper: Shopper, product: Product, narrowing: Narrowing): boolean {
  // A group without choices excludes nothing.
  const anyOf = <Choice>(choices: Choice[], fits: (choice: Choice) => boolean) => !choices.length || choices.some(fits);
  const option = serviceOptionFor(product, shopper.contexts);
  const isOnSpecial = () =>
    dealFor(shopper.customer, product) !== undefined || offerFor(shopper, product).isOnPromotion;
  return (
    (!narrowing.dealsOnly || isOnSpecial()) &&
    anyOf(narrowing.serviceOptions, ({ serviceOptionId }) => serviceOptionId === option) &&
    anyOf(narrowing.brandOptions, ({ name }) => name === product.brand) &&
    anyOf(narrowing.departmentOptions, ({ displayCategoryId }) => product.categoryIds.includes(displayCategoryId)) &&
    anyOf(narrowing.filterIds, (id) => destinations.some((each) => each.id === id && each.holds(product))) &&
    narrowing.facetOptions.every(({ attributeId, values }) => {
      const own = facets.find((facet) => facet.attributeId === attributeId)?.valuesOf(product) ?? [];
      return anyOf(values, ({ value }) => own.includes(value));
    })
  );
}

/** What a list can be narrowed by, with the number of products that each choice would show. */
export function filterOptionsOf(shopper: Shopper, scope: Scope): FilterOptions {
  // Of the filter options only the banner counts here, so the numbers stay the same whatever else
  // the customer has chosen.
  const list = listIn(shopper, scope);
  // Counts after the family cut, as the list itself does: three sizes of one family under the same
  // brand add 1 to that brand, not 3.
  const countOf = (fits: (product: Product) => boolean, { candidates, shownOf } = list) =>
    shownOf(candidates.filter(fits)).length;
  // A product with several values counts under each of them. The largest count comes first, and
  // equal counts keep the order in which the values were found.
  const counted = (valuesOf: (product: Product) => string[], within = list) =>
    [...new Set(within.candidates.flatMap(valuesOf))]
      .map((name) => ({ name, count: countOf((product) => valuesOf(product).includes(name), within) }))
      .sort((one, other) => other.count - one.count);

  return {
    serviceOptions: counted(
      (product) => [serviceOptionFor(product, shopper.contexts)],
      listIn(shopper, scope, true),
    ).map(({ name, count }) => ({ name: SERVICE_NAMES.get(name) ?? name, count, serviceOptionId: name })),
    macroFilterOptions: destinations
      .map(({ id, displayName, holds }) => ({ id, displayName, count: countOf(holds) }))
      .filter(({ count }) => count > 0),
    brandOptions: counted(({ brand }) => [brand]),
    departmentOptions: counted(({ department }) => [department]).map((option) => ({
      ...option,
      displayCategoryId: categoryId(option.name),
    })),
    facetOptions: facets
      .map(({ attributeId, name, valuesOf }, index) => ({
        attributeId,
        name,
        rank: index + 1,
        values: counted(valuesOf).map(({ name: value, count }) => ({ value, count })),
      }))
      .filter(({ values }) => values.length > 0),
  };
}
