/*
 * Shows the error toast for a basket update that failed.
 */
import { showToast, ToastyType } from 'kad-engine';

export function showUpdateFailed() {
  showToast({ message: 'Failed to update your basket.', type: ToastyType.Error });
}
