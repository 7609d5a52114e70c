import type {
  DigitalPaymentChannel,
  DigitalPaymentChannelDetails,
  DigitalPaymentSelection,
} from 'kad-contracts/digital';
import type { PaymentMethod } from 'kad-contracts/payments';
import { PaymentMethodType } from '../../../customer/payments/constants';

const mapPaymentTypeToKey = (type?: string): DigitalPaymentChannel =>
  type === PaymentMethodType.StitchCapitecPay ? 'stitchCapitecPay' : 'ecentricCard';

export function buildPaymentSelection(
  method: PaymentMethod | null | undefined,
  cvv: string,
  more?: Pick<DigitalPaymentChannelDetails, 'deviceDetails' | 'lookUpId'>,
): DigitalPaymentSelection {
  const channel = mapPaymentTypeToKey(method?.type);
  return { channel, [channel]: { token: method?.options?.token ?? '', cvv: cvv || undefined, ...more } };
}
