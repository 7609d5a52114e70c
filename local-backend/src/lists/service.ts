import { defineService } from '../core/service';
import { listsOf, type StoredList } from './lists';
import type { ListPhoto } from './photos';
import { listRoutes } from './routes';
import { seedLists } from './seed';

declare module '../core/shop' {
  interface State {
    lists: { lists: StoredList[]; photos: ListPhoto[] };
  }
}

export const listsService = defineService({
  name: 'lists',
  routes: listRoutes,
  seed: seedLists,
  account: (shop, customer) => ({ lists: listsOf(shop, customer) }),
});
