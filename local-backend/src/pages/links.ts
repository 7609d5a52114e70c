/*
 * Builds the link objects that tiles and rails carry, one function for each kind of target, so
 * page definitions pass only ids; toShelf turns a name into its category id and then goes through
 * toQuery.
 */
import type { ComponentLink } from 'kad-contracts/pages';
import { categoryId } from '../catalogue/product';

export const toQuery = (productFilterId: string): ComponentLink => ({
  linkType: 'dynamic-product-query',
  productFilterId,
});

/** A department, category or kind, by its name. */
export const toShelf = (name: string) => toQuery(categoryId(name));

export const toList = (productListId: string): ComponentLink => ({
  linkType: 'manual-product-selection',
  productListId,
});

export const toPage = (screenId: string): ComponentLink => ({ linkType: 'screen', screenId });

export const toScreen = (moduleId: string, superAppScreenId: string): ComponentLink => ({
  linkType: 'deep-link-super-app',
  moduleId,
  superAppScreenId,
});
