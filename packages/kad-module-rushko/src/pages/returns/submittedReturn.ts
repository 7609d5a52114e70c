import type { ReturnWithDetails } from 'kad-contracts/returns';
import { fetchReturnCollectionByReturnId } from '../../customer/returns/api';
import { showRetryModal } from './retryModal';

/** Nothing after a failure, which offers "Retry"; what a retry brings goes to `onRetried`. */
export async function getReturnCollectionByReturnId(
  returnId: string,
  onRetried?: (result: ReturnWithDetails) => void,
): Promise<ReturnWithDetails | undefined> {
  const response = await fetchReturnCollectionByReturnId(returnId);
  if (response.ok) return response.result;
  showRetryModal(response, async () => {
    const result = await getReturnCollectionByReturnId(returnId, onRetried);
    if (result) onRetried?.(result);
  });
  return undefined;
}
