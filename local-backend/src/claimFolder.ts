import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

/**
 * Keeps the folder to this process: two back ends would overwrite each other's state. Gives what another process is
 * called that has it already. The claim is a socket, which the system closes however the process ends.
 */
export async function claimFolder(folder: string, name: string): Promise<string | undefined> {
  const id = `local-backend-${createHash('sha256').update(folder).digest('hex').slice(0, 16)}`;
  const isWindows = process.platform === 'win32';
  const address = isWindows ? `\\\\.\\pipe\\${id}` : join(tmpdir(), `${id}.sock`);
  const holder = await text(connect(address)).catch(() => undefined);
  if (holder) return holder;
  // Left by a process that was killed.
  if (!isWindows) rmSync(address, { force: true });
  return new Promise((resolve, reject) => {
    const server = createServer((socket) => socket.end(name)).once('error', reject);
    server.listen(address, () => resolve(undefined)).unref();
  });
}
