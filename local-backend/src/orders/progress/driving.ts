import type { Coordinates } from 'kad-contracts/common';
import { sumOf } from '../../core/sumOf';
import { distance } from '../../maps/places';
import { roadBetween } from '../../maps/roads';
import { sendEvent, sendPassingEvent } from '../events';
import type { OrderContext } from '../orderGroups';

export const POSITIONS = 30;
export const POSITION_INTERVAL_MS = 2000;

/** The point at this share of the road's length, from 0 to 1. */
export function pointAlong(road: Coordinates[], share: number): Coordinates | undefined {
  const legs = road.slice(1).map((to, index) => ({ from: road[index] ?? to, to }));
  let left = share * sumOf(legs, ({ from, to }) => distance(from, to));
  for (const { from, to } of legs) {
    const length = distance(from, to);
    if (left < length) {
      const between = (axis: keyof Coordinates) => from[axis] + ((to[axis] - from[axis]) * left) / length;
      return { latitude: between('latitude'), longitude: between('longitude') };
    }
    left -= length;
  }
  return road.at(-1);
}

/** The search for a long road is slow, and every position of a trip needs the same one. */
const roads = new Map<string, Coordinates[]>();

export function roadOf(store: Coordinates, door: Coordinates) {
  const trip = JSON.stringify([store, door]);
  const road = roads.get(trip) ?? roadBetween(store, door);
  roads.set(trip, road);
  return road;
}

/** Puts the driver at one of the positions from the store (0) to the door. */
export function placeDriver({ group, order }: OrderContext, position: number) {
  const { driver } = order.orderDelivery;
  const [store, door] = [order.stores[0]?.coords, group.address.coordinates];
  if (driver && store && door) driver.currentLocation = pointAlong(roadOf(store, door), position / POSITIONS);
  order.positionsPassed = position;
}

export function reportPosition({ shop, customer, order }: OrderContext) {
  const currentLocation = order.orderDelivery.driver?.currentLocation;
  if (!currentLocation) return;
  sendPassingEvent(shop, customer, { code: 'ORDER.DRIVER_LOCATION_UPDATED', orderId: order.id, currentLocation });
}

export function reportEta({ shop, customer, order }: OrderContext, inMs: number) {
  order.deliveryTime = new Date(shop.now() + inMs).toISOString();
  sendEvent(shop, customer, { code: 'ORDER.ETA_UPDATED', orderId: order.id, eta: order.deliveryTime });
}
