import type { OrderGroup } from 'kad-contracts/orders';
import type { Backend } from './backend';
import { NALEDI } from './people';

export const HAKE = 'Blue Heron Hake Fillets 600 g';
export const TEAPOT = 'Homely Glass Teapot 1 L';

/** An order that has already reached the customer. The basket gives each product's quantity. */
export function deliver(
  backend: Backend,
  basket: Record<string, number>,
  { mobile = NALEDI, minutesAgo }: { mobile?: string; minutesAgo?: number } = {},
) {
  const lines = Object.entries(basket).map(([name, quantity]) => ({ name, quantity }));
  return backend.send<OrderGroup>('POST', '/local/delivered', { mobile, lines, minutesAgo });
}
