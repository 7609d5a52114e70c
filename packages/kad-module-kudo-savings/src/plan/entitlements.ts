/*
 * Reads and switches a user's entitlements through EntitlementApi, filling in this module's id so
 * that callers need not pass it.
 */
import { MODULE_ID } from '../constants';
import { EntitlementApi } from './api';

export const getUserEntitlement = (uid: string) => EntitlementApi.getUserEntitlement(uid, MODULE_ID);

export const toggleEntitlement = (uid: string, entitlementName: string, enable: boolean) =>
  EntitlementApi.activeUserEntitlement(uid, entitlementName, enable, MODULE_ID);
