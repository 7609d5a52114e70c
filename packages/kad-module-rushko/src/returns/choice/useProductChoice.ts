/*
 * Keeps the state for choosing which products of an order group to return. The group is loaded for
 * each visit; ticks and given reasons are held apart and joined only on the way to the next page.
 * So an item that is unticked and ticked again still has its reason.
 */
import { ask, safePush, useLoad, withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { deliveryState } from '../../store';
import { fetchOrderGroupDetails } from '../api';
import { useRetryModal } from '../retryModal';
import type { ProductChoiceParams } from '../screens';
import { isSameItem, type SelectedReturnItem } from '../selection';
import { forgetSentItems, useUnsent } from '../sentItems';
import { useOnArrival } from '../useOnArrival';

export function useProductChoice(params: ProductChoiceParams) {
  // Each arrival with an order group starts afresh, also with the same one.
  const [visit, setVisit] = useState({ orderGroupId: params.orderGroupId ?? '', number: 0 });
  const [ticked, setTicked] = useState(params.selectedOrderItemsWithoutReason ?? []);
  const [answered, setAnswered] = useState(params.orderItemsWithReason ?? []);
  useOnArrival(params, ({ orderGroupId, selectedOrderItemsWithoutReason, orderItemsWithReason }) => {
    // An arrival without an order group keeps the loaded one, but the ticks and reasons below are
    // replaced all the same.
    if (orderGroupId) setVisit({ orderGroupId, number: visit.number + 1 });
    setTicked(selectedOrderItemsWithoutReason ?? []);
    setAnswered(orderItemsWithReason ?? []);
  });
  const selection = useUnsent(ticked);

  // `visit` is part of the key, so a higher number is enough to load again. Nothing loads while
  // the id is empty.
  const { data, failure, reload } = useLoad(['return details', visit], () => getOrderGroupDetails(visit.orderGroupId), {
    enabled: !!visit.orderGroupId,
  });
  useRetryModal(failure, reload);
  const notice = data?.popup;
  // Tied to the notice, so it is asked once for each one loaded and not on every render.
  useEffect(() => {
    if (notice?.header) ask({ title: notice.header, message: notice.body, primary: ['Got it'] });
  }, [notice]);

  const toggle = (item: SelectedReturnItem) =>
    setTicked((items) => {
      const others = items.filter(({ orderItemId }) => orderItemId !== item.orderItemId);
      // A shorter list means the item was ticked, so it goes; otherwise it joins at the end, which
      // keeps the order of ticking.
      return others.length < items.length ? others : [...items, item];
    });

  function goOn() {
    if (!data) return;
    // The answered copy carries the reason, so it takes the place of the bare item.
    const orderItems = selection.map((item) => answered.find(isSameItem(item)) ?? item);
    // The next page opens at the first item without a reason: of three items with only the first
    // answered, that is index 1. With all three answered it opens at the last, index 2.
    const unanswered = orderItems.findIndex(({ selectedReason }) => !selectedReason);
    const { orderGroupId, orders, minReturnValue, priceFactor } = data;
    // Through `setAnswered` the next page hands its answers back, so they are there when the
    // customer returns and goes on again.
    safePush('kad-module-rushko-TellUsMoreScreen', {
      orderItems,
      productIndex: unanswered < 0 ? orderItems.length - 1 : unanswered,
      orderGroupData: { orderGroupId, orders: orders ?? [], minimumReturnValue: minReturnValue, priceFactor },
      onAnswers: setAnswered,
    });
  }

  // By name and backwards: the 60-minute delivery comes first.
  const orders = [...(data?.orders ?? [])].sort((one, other) =>
    other.serviceOptionId.toLowerCase().localeCompare(one.serviceOptionId.toLowerCase()),
  );
  return { orders, hasFailed: !!failure, reload, selection, toggle, goOn };
}

async function getOrderGroupDetails(orderGroupId: string) {
  const response = await withLoader(() =>
    fetchOrderGroupDetails(orderGroupId, deliveryState().catalogue.storeContexts ?? []),
  );
  // Only a successful load clears the record of sent items; after a failure it stays as it was.
  if (response.ok) forgetSentItems();
  return response;
}
