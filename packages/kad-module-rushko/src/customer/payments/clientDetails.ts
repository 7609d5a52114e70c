import type { ClientDetails } from 'kad-contracts/payments';
import { getStore } from 'kad-engine';

/** A browser knows no address of its own. */
export const getClientDetails = (): ClientDetails => ({
  ipAddress: getStore()?.getState().deviceInfo.connectionStatus.ipAddress ?? '',
});
