import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** A local back end with a state of its own on a free port. `root` is the project's folder. */
export async function startBackendProcess(root: string, webRoot = '') {
  const stateDir = mkdtempSync(join(tmpdir(), 'journey-backend-'));
  const child = fork(join(root, 'e2e/drivers/backendMain.ts'), [stateDir, webRoot], {
    cwd: root,
    execArgv: ['--import', 'tsx'],
    // The test runners' own module loaders must not come along.
    env: { ...process.env, NODE_OPTIONS: '', TZ: 'Africa/Johannesburg' },
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
  });
  let log = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.on('data', (text) => {
      log += text;
    });
  }
  const closed = once(child, 'close');
  const [url] = await Promise.race([once(child, 'message'), closed]);
  if (typeof url !== 'string') throw new Error(`The local back end did not start.\n${log}`);

  return {
    url,
    /** What it has printed since the last call. */
    takeLog() {
      const text = log;
      log = '';
      return text;
    },
    async stop() {
      child.kill();
      await closed;
      rmSync(stateDir, { recursive: true, force: true });
    },
  };
}

export type BackendProcess = Awaited<ReturnType<typeof startBackendProcess>>;
