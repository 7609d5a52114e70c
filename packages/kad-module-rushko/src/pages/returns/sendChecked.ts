import {
  type APIResponse,
  handleApiSuccess,
  isRequestCanceled,
  mayHaveBeenCarriedOut,
  whenSigningOut,
} from 'kad-engine';

interface CheckedWrite<Result> {
  send: () => Promise<APIResponse<Result>>;
  /** Asks the service. Its result is what the write would have answered, or null when it has not been carried out. */
  look: () => Promise<APIResponse<Result | null>>;
}

/** Writes whose outcome is unknown. Kept beyond the screen, because the customer may leave it and come back. */
const inDoubt = new Set<string>();

whenSigningOut(() => inDoubt.clear());

/**
 * For a write that must not be carried out twice; `key` names what it is about. When its answer is lost, the service is
 * asked whether it went through. Unless it did, the next try asks first again, and sends nothing while that fails.
 */
export async function sendChecked<Result>(
  key: string,
  { send, look }: CheckedWrite<Result>,
): Promise<APIResponse<Result>> {
  if (inDoubt.has(key)) {
    const earlier = await look();
    if (!earlier.ok) return earlier;
    inDoubt.delete(key);
    if (earlier.result !== null) return handleApiSuccess(earlier.result);
  }

  const response = await send();
  if (!mayHaveBeenCarriedOut(response) || isRequestCanceled(response.error)) return response;

  // The write may still be on its way, so its outcome stays unknown when the look finds nothing.
  inDoubt.add(key);
  const found = await look();
  if (!found.ok || found.result === null) return response;
  inDoubt.delete(key);
  return handleApiSuccess(found.result);
}
