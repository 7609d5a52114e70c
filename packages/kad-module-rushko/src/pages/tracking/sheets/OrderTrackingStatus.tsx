/*
 * Turns one tracking step into a `StepRow`, with its icon, texts, line colours and, for the
 * current step, a button. The status code picks the button's wording and colour, and `openStage`
 * maps the same code to the page that a press opens. `canRetryPayment` overrides the code in both
 * places, so the button and its destination stay in agreement. `inactive`, set for a failed order,
 * greys the lines and dims parts of the row.
 */
import type { Order } from 'kad-contracts/orders';
import { pluralize, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { AnalyticsEventTypes, UUID_NOT_FOUND } from '../../../analytics/constants';
import {
  determineActiveOrderStatusButtonColor,
  determineActiveOrderStatusButtonText,
} from '../../../customer/orders/rules/display';
import {
  isFailedOrderStatus,
  isLiveShoppingOrderStatus,
  isTrackDriverOrderStatus,
} from '../../../customer/orders/status';
import { selectUserUuid } from '../../../session/selectors';
import { handleNavigationEventTracking } from '../../../shop/catalogue/screenEvents';
import { deliveryState } from '../../../store';
import { OrderTrackingStatusIcon, type OrderTrackingStatusIconProps } from './OrderTrackingStatusIcon';
import { StepRow } from './StepRow';

const { colors } = theme;

interface OrderTrackingStatusProps extends OrderTrackingStatusIconProps {
  order: Order;
  statusHeaderText?: string;
  statusSubHeaderText?: string;
  /** A further line of the current step. */
  statusSubHeaderTextBeta?: string;
  isFirst: boolean;
  isLast: boolean;
  /**
   * Printed on the last step whenever `inactive` is set, so the two have to be given together. The
   * modal ensures this by deriving `inactive` from the reason.
   */
  failedStatusReason?: string;
  topConnectorColor?: string;
  bottomConnectorColor?: string;
  canRetryPayment?: boolean;
  closeModal: () => void;
}

/** One step of an order. The current one leads to where the customer can act on it. */
export function OrderTrackingStatus(step: OrderTrackingStatusProps) {
  const { order, orderStatusCode: code, hasBeenCompleted, isActiveStatus, inactive, canRetryPayment } = step;
  const isReached = hasBeenCompleted || isActiveStatus;
  const isFailure = isFailedOrderStatus(code);
  // The line into a step is travelled once the step is reached, the line out of it only once the
  // step is completed. A current, uncompleted step is thus teal above and pale below, which
  // matches the pale upper half of the unreached step after it.
  const lineColor = (isTravelled?: boolean) => {
    if (inactive) return colors.greyLighter;
    return isTravelled ? colors.brindleTeal : colors.skyLighter;
  };
  const titleColor = isReached ? colors.greyLight : colors.skyDark;
  // A count of 0 or a missing one hides the parcel line.
  const parcels = isReached && isTrackDriverOrderStatus(code) ? order.parcelCount : 0;

  // Used only on the current step, and only if it has a title: a code without button text gets no
  // button. With `canRetryPayment` the title is "Retry" whatever the code says.
  const action = {
    title: canRetryPayment ? 'Retry' : determineActiveOrderStatusButtonText(code),
    color: canRetryPayment
      ? colors.raDerizuFauxSalmon
      : determineActiveOrderStatusButtonColor(code, colors.brindleTeal, colors.raDerizuFauxSalmon),
    onPress: () => {
      step.closeModal();
      openStage(order, code, canRetryPayment);
    },
  };

  // A connector colour given by the caller wins over the computed one, except at the outer ends of
  // the list, where there is no line. Dimming needs a failed order: a current failure step dims
  // the line below it, any other current step the line above it, and a failure step that isn't
  // current dims its whole row.
  return (
    <StepRow
      icon={<OrderTrackingStatusIcon {...step} />}
      above={{
        color: step.isFirst ? undefined : (step.topConnectorColor ?? lineColor(isReached)),
        isDimmed: isActiveStatus && inactive && !isFailure,
      }}
      below={{
        color: step.isLast ? undefined : (step.bottomConnectorColor ?? lineColor(hasBeenCompleted)),
        isDimmed: isActiveStatus && inactive && isFailure,
      }}
      isCurrent={isActiveStatus}
      isDimmed={!isActiveStatus && inactive && isFailure}
      action={isActiveStatus && action.title ? action : undefined}
    >
      <CustomText
        value={step.statusHeaderText}
        fontSize={18}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={isFailure ? colors.errorBase : titleColor}
      />
      {!!parcels && <Detail value={`${parcels} ${pluralize('parcel', parcels)}`} color={colors.charcoalDark} />}
      {isReached && <Detail value={step.statusSubHeaderText} />}
      {isActiveStatus && <Detail value={step.statusSubHeaderTextBeta} isStressed />}
      {step.isLast && inactive && <Detail value={`Reason: ${step.failedStatusReason}`} isStressed />}
    </StepRow>
  );
}

/**
 * Draws nothing for a missing or empty text, so optional texts can be passed unchecked.
 */
function Detail({ value, color, isStressed }: { value?: string; color?: string; isStressed?: boolean }) {
  if (!value) return null;
  const fontFamily = isStressed ? Fonts.OpenSansSemiBold600 : Fonts.OpenSansRegular400;
  return <CustomText value={value} fontSize={14} fontFamily={fontFamily} fontColor={color ?? colors.greyLighter} />;
}

/**
 * The order of the checks matters: a payment that can be retried goes before any status, and a
 * code without a page of its own ends at the order's details. The driver's map is the one
 * destination that also reports an analytics event, and `||` puts `UUID_NOT_FOUND` in place of an
 * empty user id as well as a missing one.
 */
function openStage({ id: orderId, orderGroupId = '' }: Order, code: string, canRetryPayment?: boolean) {
  if (canRetryPayment) {
    safeNavigate('kad-module-rushko-RetryPaymentMethods', { paidFor: 'order', orderGroupId, previousPageName: 'Home' });
  } else if (isLiveShoppingOrderStatus(code)) {
    safeNavigate('kad-module-rushko-LiveShoppingScreen', { orderId, orderGroupId });
  } else if (isTrackDriverOrderStatus(code)) {
    const uuid = selectUserUuid(deliveryState()) || UUID_NOT_FOUND;
    handleNavigationEventTracking(AnalyticsEventTypes.DRIVER_TRACKING, { uuid, orderId });
    safeNavigate('kad-module-rushko-TrackDriverScreen', { orderId, orderGroupId });
  } else if (code === 'delivery-missing') {
    safeNavigate('kad-module-rushko-WalletBalance', { expandedWallet: 'transactions' });
  } else {
    safeNavigate('kad-module-rushko-OrderDetail', { orderId, orderGroupId });
  }
}
