import { type APIResponse, unbuilt } from 'kad-engine';
import type { OrderGroup } from './records';

/** The customer's orders. */
export const OrderService = {
  /** `origin` tells the service what the app asks for: "Splash", "AppSwitch" … */
  async getOrderGroupsAndCommitToStore(_origin: string): Promise<APIResponse<OrderGroup[]>> {
    return unbuilt('order groups');
  },
};
