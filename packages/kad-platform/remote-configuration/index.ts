import { settings } from '../settings';

let defaults: Record<string, string> = {};
let fetched: Record<string, string> = {};

/** No service is connected yet: the local back end answers in its place. */
export const remoteConfiguration = {
  async setDefaults(values: Record<string, string>) {
    defaults = values;
  },

  /** Whether the values differ from those of the last fetch. */
  async fetchAndActivate(): Promise<boolean> {
    const answer = await fetch(`${settings.backend}/remote-configuration`);
    if (!answer.ok) throw new Error(`Remote configuration answered ${answer.status}`);
    const before = JSON.stringify(fetched);
    fetched = Object.fromEntries(Object.entries(await answer.json()).map(([key, value]) => [key, textOf(value)]));
    return JSON.stringify(fetched) !== before;
  },

  getText: (key: string): string => fetched[key] ?? defaults[key] ?? '',
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
