/*
 * Serves the app a flat set of string settings held in the shop's state, and lets a local call
 * change them while the server runs. Reading fills in the server's own address where the seeded
 * update link is still in place; that link leads to a small page served here too.
 */
import * as v from 'valibot';
import { originOf } from '../core/origin';
import { content, type HttpReply } from '../core/reply';
import { get, post } from '../core/route';
import { defineService } from '../core/service';

type Values = Record<string, string>;

/**
 * Declaration merging adds this service's key to the shared state type, so
 * `shop.state.remoteConfiguration` is typed.
 */
declare module '../core/shop' {
  interface State {
    remoteConfiguration: Values;
  }
}

const UPDATE_PATH = '/remote-configuration/update';

const UPDATE_PAGE = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Update Brindle</title>
<body style="font-family: sans-serif; max-width: 24em; margin: 4em auto; padding: 0 1em">
<h1>Update Brindle</h1>
<p>In a released app, "Update Now" opens the app's page in the phone's store. This page stands in for it.</p>
</html>`;

const crashReporting = {
  profilesSampleRate: 0.1,
  tracesSampleRate: 0.01,
  sampleRate: 0.5,
  enabled: true,
  ignoreErrors: [],
  ignoreTransactions: [],
};

/** Plays the vendor that tells the app its oldest allowed version and its crash-reporting settings. */
export const remoteConfigurationService = defineService({
  name: 'remoteConfiguration',
  isExternal: true,
  // Each value must be a string, which is why the crash-reporting settings are stored as JSON
  // text.
  seed: () => ({
    requiredVersion: '0.0.0',
    updateUrl: UPDATE_PATH,
    sentryConfig: JSON.stringify({ default: crashReporting }),
  }),
  routes: [
    get(['/remote-configuration', '/local/remote-configuration'], { access: 'open' }).answers<Values>(
      ({ shop, headers }) => {
        const values = shop.state.remoteConfiguration;
        // Only the seeded path gets the caller's origin; a link set through the local route goes
        // out unchanged. The copy keeps the stored path relative, so the next caller gets its own
        // origin.
        return values.updateUrl === UPDATE_PATH ? { ...values, updateUrl: originOf(headers) + UPDATE_PATH } : values;
      },
    ),

    get(UPDATE_PATH, { access: 'open' }).answers<HttpReply>(() => content('text/html', UPDATE_PAGE)),

    post('/local/remote-configuration', {
      body: v.pipe(v.record(v.string(), v.string()), v.minEntries(1)),
    }).answers<Values>(({ shop, body }) => Object.assign(shop.state.remoteConfiguration, body)),
  ],
});
