import { unbuilt } from 'kad-engine';

interface DigitalSubOrder {
  paymentDetails?: { status?: string; failureReason?: string };
}

/** Undefined when it could not be loaded. */
export async function fetchDigitalSubOrderById(_digitalOrderId: string): Promise<DigitalSubOrder | undefined> {
  unbuilt('digital/fetchDigitalSubOrderById');
  return undefined;
}
