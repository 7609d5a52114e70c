import type { BackupChoice } from 'kad-contracts/catalogue';
import { catalogueService } from 'local-backend/src/catalogue/service';
import { testDeliveryWrites } from '../../api/testing';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import { catalogueApi } from './api';

interface Account {
  searches: { term: string }[];
  backups: Record<string, BackupChoice>;
  favourites: string[];
}

const userId = () => selectUserIdentifier(deliveryState()) ?? '';

async function searched() {
  for (const term of ['tea', 'bread']) await catalogueApi.addRecentSearchItem(userId(), term);
  return userId();
}

/** The first of five favourites. */
const apples = async () => (await catalogueApi.getUserFavouritesProductIds()).result?.favourites?.[0] ?? '';

const terms = ({ searches }: Account) => searches.map(({ term }) => term);

testDeliveryWrites(catalogueApi, [catalogueService], {
  deleteRecentSearchTerm: {
    args: async () => ({ userId: await searched(), query: 'tea' }),
    held: terms,
    becomes: ['bread'],
  },
  deleteAllRecentSearches: { args: searched, held: terms, becomes: [] },
  setProductBackup: {
    args: async () => ({ userId: userId(), productId: await apples(), choice: { dontReplace: true } }),
    held: ({ backups }: Account) => Object.values(backups).filter(({ dontReplace }) => dontReplace).length,
    becomes: 1,
  },
  toggleProductFavouriteStatus: {
    args: async () => ({ productId: await apples(), isFavourite: false }),
    held: ({ favourites }: Account) => favourites.length,
    becomes: 4,
  },
});
