/*
 * Tries the writes of the returns API through testDeliveryWrites. Each entry gives the arguments
 * of the call, a reading of the account and the value expected there. chairToReturn builds a
 * booking from live answers of the backend; submitReturn takes that booking itself, while the
 * other writes need an existing return and so book one first through bookedReturn.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import type { ReturnDetails } from 'kad-contracts/returns';
import { claimsService } from 'local-backend/src/claims/service';
import { orderingServices } from 'local-backend/src/orderingServices';
import { returnsService } from 'local-backend/src/returns/service';
import { testDeliveryWrites } from '../../api/testing';
import { deliveryState } from '../../store';
import * as api from './api';

type Account = { returns: (ReturnDetails & { statusCode: string })[] };

const storeContexts: StoreContext[] = [{ storeId: '1102', serviceOptionIds: ['one-day-collection'] }];

/** Of the latest delivery's chair, by the first driver of tomorrow. */
async function chairToReturn(): Promise<api.ReturnBooking> {
  const [group] = (await api.fetchOrdersGroups(0)).result?.orderGroups ?? [];
  const { orders = [] } = (await api.fetchOrderGroupDetails(group?.orderGroupId ?? '', storeContexts)).result ?? {};
  // Items lie two levels down, in the eligibility groups of each order, so both levels are
  // flattened before the search by name.
  const chair = orders
    .flatMap(({ eligibilities }) => eligibilities ?? [])
    .flatMap(({ orderItems }) => orderItems)
    .find(({ name }) => name === 'Homely Camping Chair');
  // Stops with a clear message here, since the ids below would otherwise fall back to empty texts.
  if (!group || !chair) throw new Error('The customer has no chair');

  const slots = await api.fetchAvailableDeliverySlots('one-day-collection', chair.storeId ?? '');
  // Day and capacity id come from the same entry, the last one offered, so they belong together.
  const { capacity_id: capacityId = '', date } = slots.result?.collection_capacities.at(-1) ?? {};
  // Keeps the day only: a date such as '2030-05-14T00:00:00' gives '2030-05-14', and the slot
  // below adds its own hours, 09:00 to 10:00.
  const day = date?.slice(0, 10);
  const customer = deliveryState().user.user;
  // The reason is the first that asks for no picture, because the item is sent without images.
  return {
    productIds: [chair.productId ?? ''],
    slot: { id: 9, capacityId },
    submission: {
      orderGroupId: group.orderGroupId,
      storeContexts,
      collectionNote: '',
      mobile: customer?.mobile,
      returnItems: [
        {
          orderItemId: chair.orderItemId,
          quantity: 1,
          returnReasonId: orders[0]?.returnCollectionReasons?.find(({ pictureRequired }) => !pictureRequired)?.id,
          images: [],
          additionalNotes: '',
        },
      ],
      collectionSlot: { start: `${day}T09:00:00+02:00`, end: `${day}T10:00:00+02:00` },
      addressId: customer?.lastUsedAddress?.identifier,
      contactId: customer?.identifier,
      refundType: 'wallet',
    },
  };
}

async function bookedReturn() {
  const outcome = await api.submitReturn(await chairToReturn());
  // 'signed out' is a bare text without a state, so it has to be ruled out before the state is
  // read.
  if (outcome === 'signed out' || outcome.state !== 'done')
    throw new Error(`The return could not be booked: ${JSON.stringify(outcome)}`);
  return outcome.result.returnIds?.[0] ?? '';
}

testDeliveryWrites(api, [...orderingServices, returnsService, claimsService], {
  submitReturn: {
    args: chairToReturn,
    // One list of names for each return, so the nested value below means a single return holding a
    // single chair.
    held: ({ returns }: Account) => returns.map(({ returnItems }) => returnItems?.map(({ product }) => product?.name)),
    becomes: [['Homely Camping Chair']],
  },
  updateRefundMethod: {
    // The return was booked with 'wallet', so the new method is a real change.
    args: async () => ({ returnId: await bookedReturn(), method: 'original-method' as const }),
    held: ({ returns }: Account) => returns[0]?.refundMethod,
    becomes: 'original-method',
  },
  updateContactNumber: {
    args: async () => ({ returnId: await bookedReturn(), mobile: '+27831112222' }),
    held: ({ returns }: Account) => returns[0]?.contactNumber,
    becomes: '+27831112222',
  },
  updateCollectionNote: {
    // The booking's note is empty, so this text can only come from the update.
    args: async () => ({ returnId: await bookedReturn(), note: 'Ring twice' }),
    held: ({ returns }: Account) => returns[0]?.collectionNote,
    becomes: 'Ring twice',
  },
  cancelReturn: {
    args: bookedReturn,
    // A cancelled return stays in the account's list and only its status changes.
    held: ({ returns }: Account) => returns.map(({ statusCode }) => statusCode),
    becomes: ['cancelled'],
  },
});
