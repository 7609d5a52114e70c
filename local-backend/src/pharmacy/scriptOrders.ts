import { sendEvent } from '../orders/events';
import type { GroupContext, StoredOrder } from '../orders/orderGroups';
import { isDelivered, standingOrdersOf } from '../orders/statuses';
import { isCurrent, type Script, type ScriptState, scriptsOf, setState } from './scripts';

const prescribes = ({ lines }: Script, productId: string) => lines.some((line) => line.productId === productId);

const holdsMedicineOf = (script: Script, { orderItems }: StoredOrder) =>
  orderItems.some(({ productId }) => prescribes(script, productId));

/** A paid order takes the scripts of its medicine; they end with its delivery, and come back when it is called off. */
export function followOrder(context: GroupContext) {
  const { shop, customer, group } = context;
  if (!group.isPaid) return;
  const orders = standingOrdersOf(group);
  const scripts = scriptsOf(shop, customer);
  const taken = scripts.filter(({ orderGroupId }) => orderGroupId === group.id);

  // A basket line does not name its script: of several with that medicine, the oldest is filled first.
  for (const { productId } of orders.flatMap(({ orderItems }) => orderItems)) {
    if (taken.some((script) => prescribes(script, productId))) continue;
    const script = scripts.findLast((each) => isCurrent(each) && prescribes(each, productId));
    if (script) taken.push(script);
  }

  for (const script of taken) {
    const deliveries = orders.filter((order) => holdsMedicineOf(script, order));
    const state = stateWith(deliveries);
    if (script.closedAt || script.state === state) continue;
    script.orderGroupId = deliveries.length > 0 ? group.id : undefined;
    setState({ shop, customer, script }, state);
    sendEvent(shop, customer, { code: 'PHARMACY.ORDER.STATE' });
  }
}

function stateWith(deliveries: StoredOrder[]): ScriptState {
  if (deliveries.length === 0) return 'Ready to order';
  return deliveries.every(isDelivered) ? 'Completed' : 'Order in progress';
}
