import { safeNavigate, withLoader } from 'kad-engine';
import { fetchAvailableDeliverySlots } from '../../../customer/returns/api';
import { ReturnEligibility } from '../../../customer/returns/constants';
import { showRetryModal } from '../retryModal';
import type { SummaryParams } from '../screens';
import { productsOf } from '../selection';
import { slotsOf } from './collectionSlots';

/** Asks anew each time: the hours fill up while the customer is on the summary. */
export async function chooseTimeslot({ selectedOrders, orderGroupData }: SummaryParams) {
  const storeIds = productsOf(selectedOrders, ReturnEligibility.Return).flatMap(({ storeId }) => storeId ?? []);
  const open = (slots: ReturnType<typeof slotsOf>) =>
    safeNavigate('kad-module-rushko-ReturnChooseTimeslot', { selectedOrders, orderGroupData, timeslots: { slots } });
  if (storeIds.length === 0) return open([]);

  const response = await withLoader(() => fetchAvailableDeliverySlots('one-day-collection', storeIds.join(',')));
  const capacities = response.result?.collection_capacities;
  if (capacities) open(slotsOf(capacities));
  else showRetryModal(response, () => chooseTimeslot({ selectedOrders, orderGroupData }));
}
