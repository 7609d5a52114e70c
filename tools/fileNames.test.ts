import { readdirSync } from 'node:fs';

test('no two modules differ only in letter case: macOS and Windows would load one in place of the other', () => {
  const files = ['app/src', 'packages', 'local-backend/src'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => `${folder}/${name}`),
  );
  // `./town` finds `town.ts` and `town.web.tsx` alike.
  const modules = [...new Set(files.map((name) => name.replace(/(\.(web|native|ios|android))?\.tsx?$/, '')))];
  const byLowerCase = new Map(modules.map((name) => [name.toLowerCase(), name]));
  expect(modules.filter((name) => byLowerCase.get(name.toLowerCase()) !== name)).toEqual([]);
});
