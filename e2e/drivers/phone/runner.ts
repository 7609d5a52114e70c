import type { BackendProcess } from '../backendProcess';
import { JOURNEY_TIME_LIMIT, type Runner } from '../driver';
import { walk } from '../walk';
import { PhoneDriver } from './PhoneDriver';

/** This worker's own, from `startBackends.ts`. */
const server: Pick<BackendProcess, 'url' | 'logFile'> = JSON.parse(process.env.JOURNEY_BACKENDS ?? '')[
  Number(process.env.JEST_WORKER_ID) - 1
];

let driver: PhoneDriver | undefined;

// Also when a journey has run out of time, or its app would disturb the next one.
afterEach(() => driver?.quit(), JOURNEY_TIME_LIMIT);

const onPhones: Runner['onPhones'] = (title, story) =>
  test(
    title,
    async () => {
      driver = new PhoneDriver(server.url);
      await walk(story, driver, server);
    },
    JOURNEY_TIME_LIMIT,
  );

export const runner: Runner = { everywhere: onPhones, onPhones, inBrowser: (title) => test.skip(title, () => {}) };
