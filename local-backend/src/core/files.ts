import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const thisFile = fileURLToPath(import.meta.url);

/** The path of a file under `src/`. */
export const sourceFile = (path: string) => join(dirname(thisFile), '..', path);

/** The path of a file that an installed package ships, such as a font or a set of drawings. */
export const packageFile = (specifier: string) => createRequire(thisFile).resolve(specifier);
