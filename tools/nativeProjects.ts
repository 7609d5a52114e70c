import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { expo, root, run } from './commands';

// Writes the Android and iOS projects in a copy, since what is written is not committed.
const copy = mkdtempSync(join(root, '.build-native-'));
try {
  for (const name of ['app.json', 'app.config.ts', 'package.json', 'index.ts', 'assets']) {
    cpSync(join(root, 'app', name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
  const { ok, output } = await run([...expo, 'prebuild', '--no-install'], { folder: copy, env: { CI: '1' } });
  console.log(output);
  process.exitCode = ok ? 0 : 1;
} finally {
  rmSync(copy, { recursive: true, force: true });
}
