import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const packages = join(__dirname, '../../..');
const read = (file: string) => readFileSync(join(packages, file), 'utf8');
const modules = (readdirSync(packages, { recursive: true }) as string[])
  .filter((file) => /^kad-(engine|module-[\w-]+)\/src\/(?!writes\/).*\.ts$/.test(file) && !file.endsWith('.test.ts'))
  .filter((file) => read(file).includes('defineWrite('));

test('no two writes are remembered under the same name', () => {
  const names = modules.flatMap((file) => read(file).match(/rememberedAs: '.+'/g) ?? []);
  expect(names.length).toBeGreaterThan(0);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test.each(modules)('every write of %s has its row', (file) => {
  const table = join(dirname(file), 'writes.test.tsx');
  const rows = existsSync(join(packages, table)) ? read(table) : '';
  const names = [...read(file).matchAll(/(\w+)(?: =|:) defineWrite\(/g)].map(([, name]) => name);
  expect(names.length).toBeGreaterThan(0);
  expect(names.filter((name) => !rows.includes(`${name}: `))).toEqual([]);
});
