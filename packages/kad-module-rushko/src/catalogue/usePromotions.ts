import { unbuilt } from 'kad-engine';

export function usePromotions() {
  return { getPromotions };
}

/** Loads the customer's own offers. */
async function getPromotions(): Promise<void> {
  unbuilt('promotions');
}
