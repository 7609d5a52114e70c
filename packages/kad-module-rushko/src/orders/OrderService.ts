import type { OrderGroup } from 'kad-contracts/orders';
import { type APIResponse, unbuilt } from 'kad-engine';

/** The customer's orders. */
export const OrderService = {
  /** `origin` tells the service what the app asks for: "Splash", "AppSwitch" … */
  async getOrderGroupsAndCommitToStore(_origin: string): Promise<APIResponse<OrderGroup[]>> {
    return unbuilt('order groups');
  },
};
