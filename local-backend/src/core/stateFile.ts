import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync } from 'node:fs';
import { type ApplicationKeys, applicationKeys } from './applicationKeys';
import type { Folder } from './folder';
import type { State } from './shop';
import { type Changes, joined, type WatchedRecords } from './watchedRecords';

interface Head {
  /** The names of all fields of the seed from which the state grew. */
  fields: string;
  keys: ApplicationKeys;
  secret: string;
}

const NAME = 'state.json';
const LEAST_BYTES_OF_CHANGES = 1024 * 1024;

/**
 * Keeps the state and the keys, so that a restart loses nothing. The first line of `state.json` holds all, and each
 * further line one change. It is written anew when the changes have outgrown the first line.
 */
export class StateFile {
  readonly keys: ApplicationKeys;
  readonly secret: string;
  private readonly found?: Partial<Head> & { state: State };
  private fields = '';
  /** How much may still be added. */
  private bytesLeft = 0;

  constructor(
    private readonly folder: Folder,
    private readonly log: (line: string) => void,
  ) {
    this.found = readState(folder.pathOf(NAME));
    this.keys = applicationKeys(this.found?.keys);
    this.secret = this.found?.secret ?? randomBytes(32).toString('hex');
  }

  /** The kept state; none when its records would lack fields that the services now read. */
  open(seed: State): State | undefined {
    this.fields = fieldsOf(seed);
    if (this.found?.fields === this.fields) return this.found.state;
    const path = this.folder.pathOf(NAME);
    if (existsSync(path)) {
      const former = this.folder.pathOf(`state.${Date.now()}.json`);
      renameSync(path, former);
      const reason = this.found?.fields ? 'comes from another version of the services' : 'is damaged';
      this.log(`The shop begins afresh: its saved state ${reason}. It is kept as ${former}`);
    }
    return undefined;
  }

  save(records: WatchedRecords<State>) {
    const isWhole = this.bytesLeft <= 0 || !existsSync(this.folder.pathOf(NAME));
    const bytesLeft = this.bytesLeft;
    // After a failure all is written anew.
    this.bytesLeft = 0;
    if (isWhole) {
      const { fields, keys, secret } = this;
      const text = JSON.stringify({ fields, keys, secret, ...records.changes({ isWhole }) } satisfies Head & Changes);
      this.folder.write(NAME, text);
      this.bytesLeft = Math.max(text.length, LEAST_BYTES_OF_CHANGES);
    } else {
      const text = `\n${JSON.stringify(records.changes())}`;
      this.folder.append(NAME, text);
      this.bytesLeft = bytesLeft - text.length;
    }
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

export function readState(path: string): (Partial<Head> & { state: State }) | undefined {
  try {
    const lines = readFileSync(path, 'utf8').split('\n');
    // A last line that was cut short holds a change that nobody was told of.
    if (lines.length > 1 && !isJson(lines.at(-1))) lines.pop();
    const [first, ...further]: [Head & Changes, ...Changes[]] = JSON.parse(`[${lines}]`);
    const { fields, keys, secret } = first;
    return { fields, keys, secret, state: joined([first, ...further]) as State };
  } catch {
    return undefined;
  }
}

function isJson(text = '') {
  try {
    return Boolean(JSON.parse(text));
  } catch {
    return false;
  }
}
