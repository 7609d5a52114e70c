import { unbuilt } from 'kad-engine';

/** The customer's baskets. */
export function useCart() {
  return {
    /** Loads the carts of both ways of delivery. */
    setupCarts: async (): Promise<void> => {
      unbuilt('carts');
    },
  };
}
