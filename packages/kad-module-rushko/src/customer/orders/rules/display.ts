import type { Order, OrderDisplayOptions, OrderGroup } from 'kad-contracts/orders';
import type { ModalConfig } from 'kad-engine';
import { ONE_HOUR_MS } from '../../../constants';
import { serviceOptionId } from '../../../serviceOptions';
import { DeliveryType, DisplayOptions } from '../constants';
import { isGettingReadyOrderStatus, isTrackDriverOrderStatus, oneOf, type StatusCode } from '../status';

const RATE_AND_TIP_WINDOW_MS = 2 * ONE_HOUR_MS;

const isOver = oneOf('return-complete', 'delivered', 'delivery-not-received');
const offersEditing = oneOf(
  'payment-pending',
  'dropped',
  'accepted',
  'placed',
  'in-progress',
  'pick-complete',
  'return-delivered',
  'return-in-progress',
  'return-delivery-pending',
  'return-accepted',
  'refund-pending',
  'refund-processed',
);

/** Of the current tracking step; without a text there is no button. */
export function determineActiveOrderStatusButtonText(code: StatusCode): string {
  if (code === 'items-missing') return 'Choose backup';
  if (isGettingReadyOrderStatus(code) || isOver(code)) return 'View';
  if (isTrackDriverOrderStatus(code)) return 'Track Driver';
  if (offersEditing(code)) return 'Edit/View';
  return code === 'delivery-missing' ? 'Open Wallet' : '';
}

export const determineActiveOrderStatusButtonColor = (code: StatusCode, normalColor: string, alertColor: string) =>
  code === 'items-missing' || code === 'failed' ? alertColor : normalColor;

export const getOrderStatusCopy = (order: Order, isSuppressed = false) =>
  isSuppressed || order.serviceOptionId === 'one-day-collection' ? undefined : order.status?.orderStatusSubtext;

export const isTooLateToRateAndTip = (actualDeliveryDate: string | null | undefined) =>
  !!actualDeliveryDate && Date.now() - new Date(actualDeliveryDate).getTime() > RATE_AND_TIP_WINDOW_MS;

export function determineRateAndTipModalVisibility(
  isRequested: boolean | undefined,
  isDelivered: boolean,
  actualDeliveryDate: string | null | undefined,
  isRated: boolean,
  displayOptions: Order['displayOptions'],
): boolean {
  if (!isRequested) return false;
  if (isDelivered && isTooLateToRateAndTip(actualDeliveryDate)) return false;
  return (
    !isRated ||
    displayOptions?.tipDriver === DisplayOptions.ShowAndEdit ||
    displayOptions?.rateDriver === DisplayOptions.ShowAndEdit
  );
}

export function getDeliveryType(option?: serviceOptionId | null): DeliveryType | null {
  if (option === serviceOptionId.SixtyMinute) return DeliveryType.GROCERY;
  return option === serviceOptionId.OneDay ? DeliveryType.HYPER : null;
}

/** One setting across a group's orders: where they disagree, it is only shown. */
export const determineDisplayOptionForOrderGroup = (options: (DisplayOptions | undefined)[]) =>
  options.every((option) => option === options[0]) ? options[0] : DisplayOptions.OnlyShow;

export const displayOptionOfGroup = ({ orders }: OrderGroup, feature: keyof OrderDisplayOptions) =>
  determineDisplayOptionForOrderGroup((orders ?? []).map(({ displayOptions }) => displayOptions?.[feature]));

export function getNoLongerAvailableModalConfig(
  option: serviceOptionId | undefined,
  orderCount: number,
  primaryAction: () => void,
): ModalConfig {
  const subject = orderCount > 1 ? 'orders' : [getDeliveryType(option), 'delivery'].filter(Boolean).join(' ');
  return {
    title: `Changes to your ${subject} are no longer allowed`,
    message: "We're almost done shopping your items",
    primaryActionText: 'Got it',
    primaryAction,
  };
}
