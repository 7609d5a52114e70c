import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

/** The browser fetches these beside the page. One of another version than its library fails without a word. */
test.each([
  ['dotlottie/player.wasm', '@lottiefiles/dotlottie-web', 'dotlottie-player.wasm'],
  ['zxing/reader.wasm', 'zxing-wasm/reader', '../../reader/zxing_reader.wasm'],
])('%s is the one that %s was made for', (served, library, program) => {
  const installed = readFileSync(join(dirname(createRequire(__filename).resolve(library)), program));
  expect(readFileSync(join(__dirname, '../../../app/public', served)).equals(installed)).toBe(true);
});
