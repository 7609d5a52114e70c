import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

/** The WebAssembly files in app/public. A copy of another version than its library fails silently. */
test.each([
  ['dotlottie/player.wasm', '@lottiefiles/dotlottie-web', 'dotlottie-player.wasm'],
  ['zxing/reader.wasm', 'zxing-wasm/reader', '../../reader/zxing_reader.wasm'],
])('%s is the one that %s was made for', (served, library, program) => {
  const installed = readFileSync(join(dirname(createRequire(__filename).resolve(library)), program));
  expect(readFileSync(join(__dirname, '../../../app/public', served)).equals(installed)).toBe(true);
});
