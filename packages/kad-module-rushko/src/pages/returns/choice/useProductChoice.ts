import { ask, safePush, useLoad, withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { fetchOrderGroupDetails } from '../../../customer/returns/api';
import { deliveryState } from '../../../store';
import { useRetryModal } from '../retryModal';
import type { ProductChoiceParams } from '../screens';
import { isSameItem, type SelectedReturnItem } from '../selection';
import { forgetSentItems, useUnsent } from '../sentItems';
import { useOnNewParams } from '../useOnNewParams';

export function useProductChoice(params: ProductChoiceParams) {
  // The count makes the same order group load again when it is chosen a second time.
  const [group, setGroup] = useState({ id: params.orderGroupId ?? '', openedCount: 0 });
  const [ticked, setTicked] = useState(params.selectedOrderItemsWithoutReason ?? []);
  const [answered, setAnswered] = useState(params.orderItemsWithReason ?? []);
  useOnNewParams(params, ({ orderGroupId, selectedOrderItemsWithoutReason, orderItemsWithReason }) => {
    if (orderGroupId) setGroup({ id: orderGroupId, openedCount: group.openedCount + 1 });
    setTicked(selectedOrderItemsWithoutReason ?? []);
    setAnswered(orderItemsWithReason ?? []);
  });
  const selection = useUnsent(ticked);

  const { data, failure, reload } = useLoad(['return details', group], () => getOrderGroupDetails(group.id), {
    enabled: !!group.id,
  });
  useRetryModal(failure, reload);
  const notice = data?.popup;
  useEffect(() => {
    if (notice?.header) ask({ title: notice.header, message: notice.body, primary: ['Got it'] });
  }, [notice]);

  const toggle = (item: SelectedReturnItem) =>
    setTicked((items) => {
      const others = items.filter(({ orderItemId }) => orderItemId !== item.orderItemId);
      return others.length < items.length ? others : [...items, item];
    });

  function goOn() {
    if (!data) return;
    const orderItems = selection.map((item) => answered.find(isSameItem(item)) ?? item);
    const unanswered = orderItems.findIndex(({ selectedReason }) => !selectedReason);
    const { orderGroupId, orders, minReturnValue, priceFactor } = data;
    safePush('kad-module-rushko-TellUsMoreScreen', {
      orderItems,
      productIndex: unanswered < 0 ? orderItems.length - 1 : unanswered,
      orderGroupData: { orderGroupId, orders: orders ?? [], minimumReturnValue: minReturnValue, priceFactor },
      onAnswers: setAnswered,
    });
  }

  // In reverse order of their names: the 60-minute delivery comes first.
  const orders = [...(data?.orders ?? [])].sort((one, other) =>
    other.serviceOptionId.toLowerCase().localeCompare(one.serviceOptionId.toLowerCase()),
  );
  return { orders, hasFailed: !!failure, reload, selection, toggle, goOn };
}

async function getOrderGroupDetails(orderGroupId: string) {
  const response = await withLoader(() =>
    fetchOrderGroupDetails(orderGroupId, deliveryState().catalogue.storeContexts ?? []),
  );
  if (response.ok) forgetSentItems();
  return response;
}
