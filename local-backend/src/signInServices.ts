import type { Service } from './core/service';
import { customerService } from './customer/service';
import { gatewayService } from './gateway/service';
import { localService } from './local/service';

/**
 * For tests: the services that they name, with those of the sign-in and the steering. A test that names few starts
 * sooner, and runs only when one of them has changed.
 */
export const withSignIn = (services: Service[]) => [
  ...new Set([customerService, gatewayService, ...services, localService]),
];

/** Tells, of the lines that the server logs, a call that broke down: most often it needs a service that is not named. */
export const isBreakdown = (line: string) => line.startsWith('A call failed');
