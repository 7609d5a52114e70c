import { type BackendProcess, startBackendProcess } from '../backendProcess';

export const backends: BackendProcess[] = [];

/** One for each of jest's workers: to start one for each file would take a sixth of the run. */
export default async function startBackends({ maxWorkers, rootDir }: { maxWorkers: number; rootDir: string }) {
  const started = Array.from({ length: maxWorkers }, () => startBackendProcess(rootDir));
  backends.push(...(await Promise.all(started)));
  process.env.JOURNEY_BACKENDS = JSON.stringify(backends);
}
