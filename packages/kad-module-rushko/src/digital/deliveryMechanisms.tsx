/*
 * Maps digital fulfilment patterns to the icon and texts that describe their delivery. Both
 * voucher patterns share one entry, and the table is partial, so a reader must expect undefined.
 */
import { theme } from 'kad-ui-library';
import { Drawing, giftCardLine, Line, smartphoneLine } from 'kad-ui-library/artwork';
import type { ComponentType } from 'react';
import { DigitalFulfilmentPatternId } from './constants';

interface DeliveryMechanism {
  Icon: ComponentType;
  title: string;
  description: string;
}

/**
 * Gives a component, not an element. It is called while the module loads, so each Icon keeps its
 * identity between renders and isn't mounted anew.
 */
const icon = (d: string) => () => (
  <Drawing viewBox="0 0 24 24">
    <Line d={d} stroke={theme.colors.brindleTeal} />
  </Drawing>
);

const voucher: DeliveryMechanism = {
  Icon: icon(giftCardLine),
  title: 'Voucher code',
  description: 'Via email & WhatsApp',
};

/** How a digital product reaches the customer. Paying a bill delivers nothing. */
export const DELIVERY_MECHANISM_CONFIG: Partial<Record<DigitalFulfilmentPatternId, DeliveryMechanism>> = {
  [DigitalFulfilmentPatternId.SingleUseVoucherCode]: voucher,
  [DigitalFulfilmentPatternId.AirtimeVoucherCode]: voucher,
  [DigitalFulfilmentPatternId.AirtimeDirectTopUp]: {
    Icon: icon(smartphoneLine),
    title: 'Direct top-up',
    description: 'Applied to recipient',
  },
};
