/*
 * Answers for sponsored lists from a map built at load, whose products are the catalogue's lists
 * reduced to their ids.
 */
import type { SponsoredList, SponsoredListResponse } from 'kad-contracts/pages';
import { productLists } from '../catalogue/lists/sources';
import { refuse } from '../core/reply';
import { get } from '../core/route';

const productsOf = (listId: string) => productLists.get(listId)?.map(({ id }) => ({ id }));

/**
 * The 'empty' list exists but has no products, so it answers with an item, while an id that is not
 * in the map gets the 404.
 */
const lists = new Map<string, SponsoredList>([
  ['braaipack', { type: 'add-to-cart', name: 'Braai pack', products: productsOf('braaipack') }],
  ['pastanight', { type: 'sponsored', name: 'Pasta night', products: productsOf('pastanight') }],
  ['empty', { type: 'add-to-cart', name: 'Last season’s hamper', products: [] }],
]);

export const sponsoredListRoute = get('/pages/api/v1/lists/:id').answers<SponsoredListResponse>(({ params }) => ({
  item: lists.get(params.id) ?? refuse(404, { message: 'This list is no longer available' }),
}));
