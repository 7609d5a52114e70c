import { theme } from 'kad-ui-library';
import { DeliverySlotText, type serviceOptionId } from '../../../serviceOptions';
import { lookOf } from '../serviceOptionConfig';

const { skyDark, white, greyLightest } = theme.colors;

export type BadgeOption = serviceOptionId | '' | null;

interface IconState {
  serviceOption?: BadgeOption;
  active: boolean;
  selected?: boolean;
  /** The slot's text. */
  deliverySlot?: string;
  withText?: boolean;
  showDeliveryServiceOptions?: boolean;
  timeSlotTextColor?: string;
}

const isInactiveOrHidden = ({ active, deliverySlot, withText, showDeliveryServiceOptions }: IconState) =>
  !active || (deliverySlot === DeliverySlotText.noTimeSlot && !withText && !showDeliveryServiceOptions);

export function getServiceOptionIconColor(state: IconState) {
  if (isInactiveOrHidden(state)) return skyDark;
  return state.selected ? white : lookOf(state.serviceOption).color;
}

export function getServiceIconTextColor(state: IconState) {
  if (isInactiveOrHidden(state)) return skyDark;
  if (state.showDeliveryServiceOptions && state.deliverySlot === DeliverySlotText.noTimeSlot) return white;
  return state.timeSlotTextColor || getServiceOptionIconColor(state);
}

interface PillState {
  serviceOption?: BadgeOption;
  selected: boolean;
  hasSlot: boolean;
  textColorOverride?: string;
}

/** A pill without a slot is grey: outlined, or filled while it is selected. */
export function getServiceOptionPillColors({ serviceOption, selected, hasSlot, textColorOverride }: PillState) {
  if (!hasSlot && !selected) return { primary: skyDark, text: skyDark, border: skyDark, background: undefined };
  const color = hasSlot ? lookOf(serviceOption).color : greyLightest;
  const primary = selected ? white : color;
  return { primary, text: textColorOverride ?? primary, border: color, background: selected ? color : undefined };
}
