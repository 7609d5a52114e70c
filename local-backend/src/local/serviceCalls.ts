import { isSteering } from '../core/route';
import type { Service } from '../core/service';

export type ServiceCallTest = (address: string) => boolean;

const firstSegment = (address: string) => address.split(/[/?]/)[1];

/** Tells the calls of the retailer's services, answered or not, from the built app and from steering. */
export function serviceCallTest(services: Service[]): ServiceCallTest {
  const segments = new Set(
    services
      .filter(({ isExternal }) => !isExternal)
      .flatMap(({ name, routes = [] }) => [name, ...routes.flatMap(({ paths }) => paths.map(firstSegment))]),
  );
  return (address) => !isSteering(address) && segments.has(firstSegment(address));
}

export const pathOf = (address: string) => address.split('?')[0] ?? '';

/** Some addresses of the app carry a doubled slash or end in one; a journey may write the path either way. */
export const spellingsOf = (path: string) => [path, path.replace(/\/{2,}/g, '/').replace(/\/$/, '')];
