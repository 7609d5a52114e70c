import type { PamphletsResponse, StoreResponse, StoresResponse } from 'kad-contracts/stores';
import * as v from 'valibot';
import { originOf } from '../core/origin';
import { refuse } from '../core/reply';
import { get } from '../core/route';
import { queryCoordinates, queryInteger, text } from '../core/schemas';
import { defineService } from '../core/service';
import { identify } from '../gateway/credentials';
import { BRAND } from '../gateway/paths';
import { distance } from '../maps/places';
import { pamphletOf } from '../web-site/leaflets';
import { sites } from './directory';

const key = 'API_KEY_KUDO_SAVINGS';

const siteWithId = (id: string) => sites.find(({ store }) => store.identifier === id) ?? refuse(404, 'Store not found');

/** The store directory of the identity gateway. */
export const storesService = defineService({
  name: 'stores',
  routes: [
    get(`${BRAND}/stores`, {
      access: 'open',
      key,
      query: v.object({ geopoint: v.optional(queryCoordinates), radius: v.optional(queryInteger(1), '10000') }),
    }).answers<StoresResponse>(({ shop, headers, query: { geopoint: from, radius } }) => {
      if (!from) return { response: { stores: sites.map(({ store }) => store) } };
      // The whole list needs the key alone; a search needs the client token too.
      identify(shop, 'app', headers);
      const near = sites
        .map(({ store, point }) => ({ store, metres: distance(from, point) * 1000 }))
        .filter(({ metres }) => metres <= radius)
        .sort((one, other) => one.metres - other.metres);
      return { response: { stores: near.map(({ store }) => store) } };
    }),

    get(`${BRAND}/stores/:id`, { access: 'app', key }).answers<StoreResponse>(({ params }) => ({
      response: siteWithId(params.id).store,
    })),

    get(`${BRAND}/pamphlets`, {
      access: 'app',
      key,
      query: v.object({ storeIdentifier: text }),
    }).answers<PamphletsResponse>(({ query, headers }) => ({
      response: siteWithId(query.storeIdentifier).leaflets.map((folder) => pamphletOf(folder, originOf(headers))),
    })),
  ],
});
