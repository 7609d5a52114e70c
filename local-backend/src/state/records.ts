import type { Cart } from '../records/cart';
import type { Customer } from '../records/customer';
import type { OrderGroup } from '../records/order';
import type { Pin } from '../records/pin';
import type { Session } from '../records/session';

/** All that changes while the services run. Stores, products and documents are part of the source. */
export interface Records {
  /** Flags of the app configuration. */
  configuration: Record<string, boolean>;
  remoteConfiguration: Record<string, unknown>;
  customers: Customer[];
  sessions: Session[];
  pins: Pin[];
  carts: Cart[];
  orderGroups: OrderGroup[];
}
