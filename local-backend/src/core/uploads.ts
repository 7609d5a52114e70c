import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import type { Folder } from './folder';

/** Photos and documents lie beside the state, which holds only their ids. */
export class Uploads {
  constructor(private readonly folder: Folder) {}

  /** The id follows from the bytes, so a seed may save the same file at every start. */
  save(bytes: Uint8Array): string {
    const id = createHash('sha256').update(bytes).digest('hex').slice(0, 24);
    this.folder.write(`uploads/${id}`, bytes);
    return id;
  }

  read(id: string): Buffer | undefined {
    const path = this.folder.pathOf(`uploads/${id}`);
    return /^[0-9a-f]{24}$/.test(id) && existsSync(path) ? readFileSync(path) : undefined;
  }

  clear() {
    rmSync(this.folder.pathOf('uploads'), { recursive: true, force: true });
  }
}
