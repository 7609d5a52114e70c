/*
 * Declares journeys as Playwright tests. A worker process starts one backend, which its tests
 * share. A test attaches a driver to its own page, walks the story with the cast plus that page,
 * and checks accessibility once the story has succeeded. Journeys meant for phones alone are
 * dropped here.
 */
import { fileURLToPath } from 'node:url';
import { test as base } from '@playwright/test';
import { type BackendProcess, startBackendProcess } from '../backendProcess';
import type { Runner } from '../driver';
import { walk } from '../walk';
import { BrowserDriver } from './BrowserDriver';

const root = fileURLToPath(new URL('../../..', import.meta.url));

const test = base.extend<object, { server: BackendProcess }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from this pattern.
    async ({}, use) => {
      const server = await startBackendProcess(root, process.env.WEB_ROOT);
      await use(server);
      // Playwright resumes here once the worker's tests are done.
      await server.stop();
    },
    { scope: 'worker' },
  ],
});

const inBrowser: Runner['inBrowser'] = (title, story) =>
  test(title, async ({ page, server }) => {
    const driver = await BrowserDriver.attach(page, server.url);
    await walk((cast) => story({ ...cast, page }).then(() => driver.checkAccessibility()), driver, server);
  });

export const runner: Runner = { everywhere: (title, story) => inBrowser(title, story), inBrowser, onPhones: () => {} };
