import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type ApplicationKeys, applicationKeys } from './applicationKeys';
import type { State } from './shop';

interface Contents {
  /** The names of all fields of the seed from which the state grew. */
  fields: string;
  keys: ApplicationKeys;
  secret: string;
  state: State;
}

/** Keeps the state and the keys in `state.json`, so that a restart loses nothing. */
export class StateFile {
  readonly keys: ApplicationKeys;
  readonly secret: string;
  private readonly path: string;
  private readonly found?: Partial<Contents>;
  private fields = '';
  private saved = '';

  constructor(
    private readonly folder: string,
    private readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    this.path = join(folder, 'state.json');
    this.found = read(this.path);
    this.keys = applicationKeys(this.found?.keys);
    this.secret = this.found?.secret ?? randomBytes(32).toString('hex');
  }

  /** The kept state; the seed when there is none, or when its records would lack fields that the services now read. */
  open(seed: State): State {
    this.fields = fieldsOf(seed);
    const kept = this.found?.fields === this.fields ? this.found.state : undefined;
    if (!kept && existsSync(this.path)) {
      const former = join(this.folder, `state.${Date.now()}.json`);
      renameSync(this.path, former);
      const reason = this.found?.fields ? 'comes from another version of the services' : 'is damaged';
      this.log(`The shop begins afresh: its saved state ${reason}. It is kept as ${former}`);
    }
    this.save(kept ?? seed);
    return kept ?? seed;
  }

  save(state: State) {
    const text = this.textOf(state);
    if (text === this.saved) return;
    // A crash in the middle of writing must not cost the former state.
    writeFileSync(`${this.path}.new`, text);
    renameSync(`${this.path}.new`, this.path);
    this.saved = text;
  }

  /** The state as it was last saved. */
  revert(state: State): State {
    return this.textOf(state) === this.saved ? state : (JSON.parse(this.saved) as Contents).state;
  }

  private textOf(state: State) {
    return JSON.stringify({ fields: this.fields, keys: this.keys, secret: this.secret, state } satisfies Contents);
  }
}

/** Array indexes and ids are keys too, but no fields. */
const isId = (name: string) => /^\d*$|[0-9a-f]{8}/.test(name);

function fieldsOf(state: State): string {
  const names = new Set<string>();
  JSON.stringify(state, (name, value) => {
    if (!isId(name)) names.add(name);
    return value;
  });
  return [...names].sort().join(' ');
}

function read(path: string): Partial<Contents> | undefined {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return undefined;
  }
}
