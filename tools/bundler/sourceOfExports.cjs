const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { parse } = require('@babel/parser');

const packages = join(__dirname, '../../packages');

/** The entries of our packages that others import by name. */
const entries = {
  'kad-ui-library': join(packages, 'kad-ui-library/src/index.ts'),
  'kad-ui-library/artwork': join(packages, 'kad-ui-library/src/artwork/index.ts'),
  'kad-engine': join(packages, 'kad-engine/src/index.ts'),
  'kad-engine/root': join(packages, 'kad-engine/src/root.ts'),
};

const known = new Map();

/** For each name that a file exports: the file in which it really stands, and its name there ("*" for all of it). */
function sourceOfExports(file) {
  if (!known.has(file)) known.set(file, readExports(file));
  return known.get(file);
}

function readExports(file) {
  const sources = new Map();
  const { program } = parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins: ['typescript', 'jsx'] });
  for (const statement of program.body) {
    if (statement.exportKind === 'type' || !statement.type.startsWith('Export')) continue;
    const target = statement.source && fileOf(statement.source.value, file);
    if (statement.type === 'ExportAllDeclaration') {
      for (const [name, source] of sourceOfExports(target)) sources.set(name, source);
    }
    for (const specifier of statement.specifiers ?? []) {
      if (specifier.exportKind === 'type') continue;
      const name = specifier.exported.name;
      if (specifier.type === 'ExportNamespaceSpecifier') sources.set(name, { file: target, name: '*' });
      else if (!target) sources.set(name, { file, name });
      else sources.set(name, sourceOf(specifier.local.name, target));
    }
    for (const name of declaredNames(statement.declaration)) sources.set(name, { file, name });
  }
  return sources;
}

function sourceOf(name, target) {
  const isOurFile = target.startsWith(packages);
  return (isOurFile && sourceOfExports(target).get(name)) || { file: target, name };
}

function declaredNames(declaration) {
  if (!declaration) return [];
  if (declaration.id) return [declaration.id.name];
  return (declaration.declarations ?? []).flatMap(({ id }) =>
    id.type === 'ObjectPattern' ? id.properties.map(({ value }) => value.name) : [id.name],
  );
}

function fileOf(request, from) {
  if (entries[request]) return entries[request];
  if (!request.startsWith('.')) return request;
  const path = join(dirname(from), request);
  return [`${path}.ts`, `${path}.tsx`, join(path, 'index.ts'), join(path, 'index.tsx')].find(existsSync);
}

/** Changes whenever an import through an entry would lead somewhere else. */
function versionOfEntries() {
  const table = Object.values(entries).map((entry) => [...sourceOfExports(entry)]);
  return createHash('sha256').update(JSON.stringify(table).replaceAll(packages, '')).digest('hex');
}

module.exports = { entries, sourceOfExports, versionOfEntries };
