import { type ChildProcess, spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync } from 'node:fs';
import { connect } from 'node:net';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const expo = ['node', `${root}node_modules/expo/bin/cli`];

/** A new folder under .build/, so that runs side by side do not overwrite each other. */
export function runFolder(name: string) {
  mkdirSync(`${root}.build`, { recursive: true });
  return mkdtempSync(`${root}.build/${name}-`);
}

interface Options {
  folder?: string;
  env?: Record<string, string>;
}

const started = new Set<ChildProcess>();

/** Starts a command in a process group of its own, so that ending it ends what it started too. */
export function start([program = '', ...args]: string[], { folder = root, env }: Options = {}) {
  const child = spawn(program, args, {
    cwd: folder,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
  });
  started.add(child);
  child.once('exit', () => started.delete(child));
  return child;
}

/** Runs a command to its end and gives all that it printed. */
export function run(command: string[], { isLive, ...options }: Options & { isLive?: boolean } = {}) {
  return new Promise<{ ok: boolean; output: string }>((resolve) => {
    const child = start(command, options);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on('data', (text) => {
        output += text;
        if (isLive) process.stdout.write(text);
      });
    }
    child.once('error', (error) => resolve({ ok: false, output: String(error) }));
    child.once('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** Another server on the port would answer in place of ours, or stop it halfway. */
export async function needsPort(setting: string, port: number) {
  const isTaken = await new Promise<boolean>((resolve) => {
    connect(port, 'localhost', () => resolve(true)).once('error', () => resolve(false));
  });
  if (!isTaken) return;
  console.error(`Port ${port} is taken. Stop what runs there, or choose another with ${setting}=${port + 1}`);
  process.exit(1);
}

function endAll() {
  for (const { pid } of started) {
    try {
      if (pid) process.kill(-pid, 'SIGTERM');
    } catch {
      // It has ended already.
    }
  }
}

process.once('exit', endAll);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => process.exit(130));
