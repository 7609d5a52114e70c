import type { OrderGroup } from 'kad-contracts/orders';
import { type APIResponse, handleApiSuccess, whenSigningOut, withRetries } from 'kad-engine';
import { reportFailure } from '../../api/reportFailure';
import { deliveryState } from '../../store';
import { fetchOrderGroups } from './api';
import { commitActiveGroups, takeTurn } from './loading/commitGroups';
import { LoadWindow } from './loading/LoadWindow';
import { getSingleOrderGroupAndCommitToStore } from './loading/singleGroup';
import { getOrderStatusesAndCommitToStore } from './loading/trackingSteps';
import { getPendingOrders } from './status';

type Loaded = Promise<APIResponse<OrderGroup[]>>;

/** As many as Home's banner shows. */
const TRACKED_ORDER_COUNT = 2;
const ALL_GROUPS = '';

const loadWindow = new LoadWindow();
let currentLoad: Loaded | undefined;

/** The one loader of the customer's active order groups. A failed load leaves the stored ones as they are. */
export const OrderService = {
  /** Anyone may ask at any time: a running load is shared, and within a second of its end the answer is what it stored. */
  async getOrderGroupsAndCommitToStore(origin?: string): Loaded {
    if (currentLoad) return currentLoad;
    if (!loadWindow.isRunning) return OrderService.loadOrderGroupsNow(origin);
    loadWindow.runAtEnd(ALL_GROUPS, () => OrderService.loadOrderGroupsNow(origin));
    return handleApiSuccess(deliveryState().orders.orderGroups ?? []);
  },

  /** Always sends: for whoever acts on the answer. */
  loadOrderGroupsNow: withRetries(async (origin?: string): Loaded => {
    const load = loadActiveGroups(origin);
    currentLoad = load;
    const response = await load;
    if (currentLoad === load) {
      currentLoad = undefined;
      loadWindow.start();
    }
    return response;
  }),

  /** Leaves the store alone. */
  async getOrderGroups(activeOnly: boolean, origin?: string): Loaded {
    const response = await fetchOrderGroups(activeOnly, origin);
    reportFailure(response, 'Failed to load order groups');
    if (!response.ok) return response;
    return handleApiSuccess((response.result.success === true && response.result.orderGroups) || []);
  },

  /** The service says that a group, or any, has changed. A running load may have read it before, so it is not shared. */
  reloadChanged(orderGroupId: string | undefined, origin: string) {
    const reload = () =>
      orderGroupId ? getSingleOrderGroupAndCommitToStore(orderGroupId) : OrderService.loadOrderGroupsNow(origin);
    if (OrderService.hasRecentFullFetch) loadWindow.runAtEnd(orderGroupId ?? ALL_GROUPS, reload);
    else reload();
  },

  get hasRecentFullFetch() {
    return !!currentLoad || loadWindow.isRunning;
  },

  resetState() {
    currentLoad = undefined;
    loadWindow.reset();
  },
};

async function loadActiveGroups(origin?: string): Loaded {
  const turn = takeTurn();
  const response = await OrderService.getOrderGroups(true, origin);
  if (!response.ok) return response;
  for (const { id } of getPendingOrders(response.result).slice(0, TRACKED_ORDER_COUNT))
    getOrderStatusesAndCommitToStore(id);
  commitActiveGroups(response.result, turn);
  return response;
}

whenSigningOut(OrderService.resetState);
