import { randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { seedRecords } from '../seed/seedRecords';
import { type ApplicationKeys, applicationKeys } from './applicationKeys';
import type { Records } from './records';

/** Raise it when the records change their shape: an older file then gives way to a fresh seed. */
const VERSION = 1;

interface Kept {
  version: number;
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
  private written = '';
  private timer: NodeJS.Timeout | undefined;

  constructor(
    folder: string,
    readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    this.file = join(folder, 'state.json');
    const kept = readKept(this.file);
    this.keys = applicationKeys(kept?.keys);
    this.secret = kept?.secret ?? randomBytes(32).toString('hex');
    this.records = kept?.version === VERSION ? kept.records : seedRecords();
  }

  reset() {
    this.records = seedRecords();
    this.keep();
  }

  /** Called after every answer: changes of one busy moment are written together. */
  keepSoon() {
    this.timer ??= setTimeout(() => this.keep(), 100).unref();
  }

  keep() {
    clearTimeout(this.timer);
    this.timer = undefined;
    const kept: Kept = { version: VERSION, keys: this.keys, secret: this.secret, records: this.records };
    const text = JSON.stringify(kept);
    if (text === this.written) return;
    // A crash in the middle of writing must not cost the former state.
    writeFileSync(`${this.file}.new`, text);
    renameSync(`${this.file}.new`, this.file);
    this.written = text;
  }
}

function readKept(file: string): Kept | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}
