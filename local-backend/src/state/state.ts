import { randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Session } from '../records/session';
import { seedRecords } from '../seed/seedRecords';
import { type ApplicationKeys, applicationKeys } from './applicationKeys';
import type { Records } from './records';

interface Kept {
  /** The names of all fields when the file was first seeded. */
  fields: string;
  keys: ApplicationKeys;
  /** Signs the app's own tokens. */
  secret: string;
  records: Records;
}

/** The one state behind all services, kept in a file so that a restart loses nothing. */
export class State {
  readonly keys: ApplicationKeys;
  readonly secret: string;
  records: Records;
  private readonly file: string;
  private readonly fields: string;
  private written = '';

  constructor(
    folder: string,
    readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    this.file = join(folder, 'state.json');
    const kept = readKept(this.file);
    this.keys = applicationKeys(kept?.keys);
    this.secret = kept?.secret ?? randomBytes(32).toString('hex');
    const seed = seedRecords();
    this.fields = fieldsOf(seed);
    // Services that have learned new fields begin afresh, rather than miss them in older records.
    this.records = kept?.fields === this.fields ? kept.records : seed;
  }

  /** Seeded customers stay signed in: the seed knows them, and so do the apps that are open. */
  reset() {
    const seed = seedRecords();
    const isKept = ({ uid, endsAt }: Session) => endsAt > Date.now() && seed.customers.some((each) => each.uid === uid);
    this.records = { ...seed, sessions: this.records.sessions.filter(isKept) };
  }

  /** Called before every answer; most change nothing. */
  keep() {
    const kept: Kept = { fields: this.fields, keys: this.keys, secret: this.secret, records: this.records };
    const text = JSON.stringify(kept);
    if (text === this.written) return;
    // A crash in the middle of writing must not cost the former state.
    writeFileSync(`${this.file}.new`, text);
    renameSync(`${this.file}.new`, this.file);
    this.written = text;
  }
}

function fieldsOf(records: Records): string {
  const names = new Set<string>();
  JSON.stringify(records, (name, value) => {
    if (!/^\d*$/.test(name)) names.add(name);
    return value;
  });
  return [...names].sort().join(' ');
}

function readKept(file: string): Kept | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}
