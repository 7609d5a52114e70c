import { fork } from 'node:child_process';
import { once } from 'node:events';
import { closeSync, mkdtempSync, openSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** A local back end with a state of its own on a free port. `root` is the project's folder. */
export async function startBackendProcess(root: string, webRoot = '') {
  const folder = mkdtempSync(join(tmpdir(), 'journey-backend-'));
  const logFile = join(folder, 'printed.txt');
  const log = openSync(logFile, 'a');
  const child = fork(join(root, 'e2e/drivers/backendMain.ts'), [join(folder, 'state'), webRoot], {
    cwd: root,
    execArgv: ['--import', 'tsx'],
    // The test runners' own module loaders must not come along.
    env: { ...process.env, NODE_OPTIONS: '', TZ: 'Africa/Johannesburg' },
    stdio: ['ignore', log, log, 'ipc'],
  });
  closeSync(log);
  const closed = once(child, 'close');
  const [url] = await Promise.race([once(child, 'message'), closed]);
  if (typeof url !== 'string') throw new Error(`The local back end did not start.\n${readFileSync(logFile, 'utf8')}`);

  return {
    url,
    /** What it has printed. */
    logFile,
    async stop() {
      child.kill();
      await closed;
      rmSync(folder, { recursive: true, force: true });
    },
  };
}

export type BackendProcess = Awaited<ReturnType<typeof startBackendProcess>>;
