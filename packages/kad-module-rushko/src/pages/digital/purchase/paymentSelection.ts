import type {
  DigitalPaymentChannel,
  DigitalPaymentChannelDetails,
  DigitalPaymentSelection,
} from 'kad-contracts/digital';
import type { PaymentMethod, PaymentMethodTypeName } from 'kad-contracts/payments';

const channels: Record<PaymentMethodTypeName, DigitalPaymentChannel> = {
  'ecentric-card': 'ecentricCard',
  'stitch-capitec-pay': 'stitchCapitecPay',
};

export function buildPaymentSelection(
  method: PaymentMethod | null | undefined,
  cvv: string,
  more?: Pick<DigitalPaymentChannelDetails, 'deviceDetails' | 'lookUpId'>,
): DigitalPaymentSelection {
  const channel = channels[method?.type ?? 'ecentric-card'];
  return { channel, [channel]: { token: method?.options?.token ?? '', cvv: cvv || undefined, ...more } };
}
