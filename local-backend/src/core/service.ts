import type { FastifyInstance } from 'fastify';
import type { Customer } from '../customer/customer';
import type { OrderContext } from '../orders/orderGroups';
import type { Payment } from '../payments/payments';
import type { Route } from './route';
import type { Shop, State } from './shop';

/** Work that a service does some time after `shop.schedule`, for the record with this id. */
export interface Job {
  name: string;
  /** Also while things stand still, like a payment's result or the end of a term. */
  atAnyPace?: boolean;
  run(shop: Shop, id: string): void;
}

/** A record that `/local/advance` moves through its statuses. */
export interface Advancing {
  status(): string;
  /** One status on; at the last one, nothing. `to` is the status that was asked for, where the way forks. */
  step(to?: string): void;
}

export interface Service {
  /** Its key in `shop.state`. */
  name: string;
  /** Its own routes, and those under /local/ that steer it. */
  routes?: Route[];
  /** Its state on the first day. It may read and add to the state of the services listed before it. */
  seed?(shop: Shop, beforeReset?: State): unknown;
  /** Its keys of `/local/account`. */
  account?(shop: Shop, customer: Customer): object;
  /** By the `what` of `/local/advance`: the customer's record with this id, or the newest one. */
  advance?: Record<string, (shop: Shop, customer: Customer, id?: string) => Advancing | undefined>;
  jobs?: Job[];
  /** By what it is for: a payment of `startPayment` was challenged, has completed or has failed. */
  onPayment?: Partial<Record<Payment['for'], (shop: Shop, customer: Customer, payment: Payment) => void>>;
  /** A delivery has a new status. */
  onOrderStatus?(context: OrderContext): void;
  /** For what a route cannot be: a socket. */
  mount?(server: FastifyInstance, shop: Shop): void;
  /** Not one of the retailer's: its calls are neither recorded nor hit by faults. */
  isExternal?: boolean;
}

type Seed<Name> = Name extends keyof State
  ? { seed(shop: Shop, beforeReset?: State): State[Name] }
  : { seed?(shop: Shop): undefined };

/** A service that declares a part of `State` under its name must seed that part. */
export const defineService = <const Name extends string>(
  service: Omit<Service, 'seed'> & { name: Name } & Seed<NoInfer<Name>>,
): Service => service;
