/*
 * Provides a hook whose one loader just calls `unbuilt`.
 */
import { unbuilt } from 'kad-engine';

export function useFavourites() {
  return {
    getUserFavouriteProductsAndCommitToStore: async (): Promise<void> => {
      unbuilt('favourite products');
    },
  };
}
