import type { DeliveryCart } from 'kad-contracts/orders';
import { type APIResponse, mayHaveBeenCarriedOut } from 'kad-engine';
import { holdsLine, type OpenChange } from './openChanges';

/**
 * Tells what became of an update. One whose answer was lost may have been made: `reload` asks the server for its carts,
 * and gives nothing when they can't be had.
 */
export function createVerdict(reload: () => Promise<DeliveryCart[] | undefined>) {
  /** An earlier update went without a verdict, so that even a refusal doesn't tell what the server holds. */
  let isInDoubt = false;

  return async (response: APIResponse, sent: OpenChange[]): Promise<'made' | 'refused' | 'unknown'> => {
    if (response.ok) {
      isInDoubt = false;
      return 'made';
    }
    if (!isInDoubt && !mayHaveBeenCarriedOut(response)) return 'refused';
    const carts = await reload();
    // A service that answers with a failure has hardly made the change. Without a network nobody can tell.
    isInDoubt = !carts && (isInDoubt || !response.error?.status);
    if (isInDoubt) return 'unknown';
    return carts && sent.every(({ line }) => holdsLine(carts, line)) ? 'made' : 'refused';
  };
}
