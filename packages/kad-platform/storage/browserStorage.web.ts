import type { TextStorage } from './types';

export const SECURE_PREFIX = 'secure:';

/** A part of the page's own storage; clearing it leaves the other parts alone. */
export function browserStorage(prefix: string): TextStorage & { list(): Promise<string[]> } {
  const names = () => Object.keys(localStorage).filter((name) => name.startsWith(prefix));
  return {
    get: async (key) => localStorage.getItem(prefix + key),
    set: async (key, text) => localStorage.setItem(prefix + key, text),
    remove: async (key) => localStorage.removeItem(prefix + key),
    list: async () => names().map((name) => name.slice(prefix.length)),
    clear: async () => {
      for (const name of names()) localStorage.removeItem(name);
    },
  };
}
