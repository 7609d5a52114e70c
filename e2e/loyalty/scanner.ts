import { readFileSync } from 'node:fs';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { packageFile } from '../../local-backend/src/core/files';

// Left to itself, the decoder would fetch its program from the network.
const wasmBinary = new Uint8Array(readFileSync(packageFile('zxing-wasm/reader/zxing_reader.wasm'))).buffer;
prepareZXingModule({ overrides: { wasmBinary } });

/** What a till's scanner reads in a screenshot, each as "<symbology> <text>". */
export async function scan(screenshot: Buffer) {
  const codes = await readBarcodes(new Uint8Array(screenshot));
  return codes.map(({ format, text }) => `${format} ${text}`).sort();
}
