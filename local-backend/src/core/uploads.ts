import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Photos and documents lie beside the state, which is written whole at every change; it holds only their ids. */
export class Uploads {
  constructor(private readonly folder: string) {}

  /** The id follows from the bytes, so a seed may save the same file at every start. */
  save(bytes: Uint8Array): string {
    const id = createHash('sha256').update(bytes).digest('hex').slice(0, 24);
    mkdirSync(this.folder, { recursive: true });
    writeFileSync(join(this.folder, id), bytes);
    return id;
  }

  read(id: string): Buffer | undefined {
    const path = join(this.folder, id);
    return /^[0-9a-f]{24}$/.test(id) && existsSync(path) ? readFileSync(path) : undefined;
  }

  clear() {
    rmSync(this.folder, { recursive: true, force: true });
  }
}
