import { unbuilt } from 'kad-engine';

/** Asks how a digital order's payment stands, and shows it. */
export async function handleDigitalOrderPaymentFallback(_digitalOrderId: string): Promise<void> {
  unbuilt('digital/handleDigitalOrderPaymentFallback');
}

/** Asks how a paid digital order stands, and shows it. */
export async function handleDigitalOrderStatusFallback(_digitalOrderId: string): Promise<void> {
  unbuilt('digital/handleDigitalOrderStatusFallback');
}

/** Opens the product's purchase again. */
export async function retryDigitalOrder(_productId?: string): Promise<void> {
  unbuilt('digital/retryDigitalOrder');
}
