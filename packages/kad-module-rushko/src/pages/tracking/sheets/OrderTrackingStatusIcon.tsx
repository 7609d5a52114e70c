/*
 * Picks the icon for a tracking step by its status code. The checks run from top to bottom and the
 * first match wins, so special codes stand before the broader tests, and a code that matches
 * nothing gets the on-our-way icon.
 */
import { theme } from 'kad-ui-library';
import {
  isCompletedOrderStatus,
  isFailedOrderStatus,
  isGettingReadyOrderStatus,
  isLiveShoppingOrderStatus,
  isPreShopOrderStatus,
} from '../../../customer/orders/status';
import { serviceOptionId } from '../../../serviceOptions';
import {
  DashCircleIcon,
  DeliveryConfirmedStatusIcon,
  DeliveryMissingStatusIcon,
  DeliveryNotReceivedStatusIcon,
  GettingReadyIcon,
  LiveShoppingBasketIcon,
  LiveShoppingTrolleyIcon,
  OnOurWayIcon,
  PreShopStatusIcon,
  StatusTickIcon,
} from './stepIcons';

const { colors } = theme;

export interface OrderTrackingStatusIconProps {
  orderStatusCode: string;
  hasBeenCompleted?: boolean;
  isActiveStatus?: boolean;
  /** The order has failed. */
  inactive?: boolean;
  isCancelled?: boolean;
  serviceOption?: serviceOptionId;
}

export function OrderTrackingStatusIcon(step: OrderTrackingStatusIconProps) {
  const { orderStatusCode: code, hasBeenCompleted, isActiveStatus, inactive } = step;
  // The current step stays teal even in a failed order, while a completed one turns grey as soon
  // as `inactive` is set.
  const color = isActiveStatus || (hasBeenCompleted && !inactive) ? colors.brindleTeal : colors.greyLightest;

  if (isPreShopOrderStatus(code)) return <PreShopStatusIcon color={color} />;
  if (isLiveShoppingOrderStatus(code)) {
    // Any other service option, or none, gets the trolley.
    const Icon = step.serviceOption === serviceOptionId.SixtyMinute ? LiveShoppingBasketIcon : LiveShoppingTrolleyIcon;
    return <Icon color={color} />;
  }
  if (isGettingReadyOrderStatus(code)) return <GettingReadyIcon color={color} />;
  // Once this step is no longer the current one, it goes on to the checks below.
  if (code === 'delivery-confirmed' && isActiveStatus) return <DeliveryConfirmedStatusIcon />;
  if (isCompletedOrderStatus(code)) return <StatusTickIcon isReached={!!(hasBeenCompleted || isActiveStatus)} />;
  if (code === 'delivery-missing') return <DeliveryMissingStatusIcon />;
  if (isFailedOrderStatus(code)) return <DashCircleIcon />;
  if (code === 'delivery-not-received') return <DeliveryNotReceivedStatusIcon />;
  // The error colour for a cancelled order reaches only this last icon.
  return <OnOurWayIcon color={step.isCancelled ? colors.errorBase : color} />;
}
