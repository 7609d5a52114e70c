/*
 * Stops the backends in the shared list together and waits for all.
 */
import { backends } from './startBackends';

export default async function stopBackends() {
  await Promise.all(backends.map((backend) => backend.stop()));
}
