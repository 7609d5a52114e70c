import { appendFileSync, mkdirSync, renameSync, statSync, truncateSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Refusal } from './reply';

/** The disk is full, or the folder cannot be written to. */
export class NotSaved extends Refusal {
  constructor() {
    super(503, { exception: 'The service is not available' });
  }
}

/**
 * The folder of the state and the uploads. It may vanish or run full while the services run. It holds tokens and PINs,
 * so other accounts of this machine may not read what is written.
 */
export class Folder {
  private isFailing = false;

  constructor(
    private readonly path: string,
    private readonly log: (line: string) => void,
  ) {
    mkdirSync(path, { recursive: true, mode: 0o700 });
  }

  pathOf(name: string) {
    return join(this.path, name);
  }

  write(name: string, content: string | Uint8Array) {
    const path = this.pathOf(name);
    this.attempt(() => {
      mkdirSync(dirname(path), { recursive: true, mode: 0o700 });
      // A crash in the middle of writing must not cost the former file.
      writeFileSync(`${path}.new`, content, { mode: 0o600 });
      renameSync(`${path}.new`, path);
    });
  }

  append(name: string, text: string) {
    const path = this.pathOf(name);
    this.attempt(() => {
      const { size } = statSync(path);
      try {
        appendFileSync(path, text);
      } catch (error) {
        truncateSync(path, size);
        throw error;
      }
    });
  }

  private attempt(work: () => void) {
    try {
      work();
    } catch (error) {
      const reason = error instanceof Error ? error.message : error;
      if (!this.isFailing) this.log(`Nothing can be saved, so every change is refused for now: ${reason}`);
      this.isFailing = true;
      throw new NotSaved();
    }
    if (this.isFailing) this.log('Changes are saved again.');
    this.isFailing = false;
  }
}
