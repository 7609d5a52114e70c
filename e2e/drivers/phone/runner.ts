import { resolve } from 'node:path';
import { type BackendProcess, startBackendProcess } from '../backendProcess';
import { JOURNEY_TIME_LIMIT, type Runner } from '../driver';
import { walk } from '../walk';
import { PhoneDriver } from './PhoneDriver';

let server: Promise<BackendProcess> | undefined;

afterAll(async () => (await server)?.stop(), JOURNEY_TIME_LIMIT);

const onPhones: Runner['onPhones'] = (title, story) =>
  test(
    title,
    async () => {
      server ??= startBackendProcess(resolve(__dirname, '../../..'));
      const driver = new PhoneDriver((await server).url);
      try {
        await walk(story, driver, await server);
      } finally {
        await driver.quit();
      }
    },
    JOURNEY_TIME_LIMIT,
  );

export const runner: Runner = { everywhere: onPhones, onPhones, inBrowser: (title) => test.skip(title, () => {}) };
