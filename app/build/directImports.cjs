const { readFileSync, existsSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { parse } = require('@babel/core');

/**
 * Turns `import { Button } from 'kad-ui-library'` into an import of Button's own file. Through the package's entry every
 * page would drag all that any page uses into the first load.
 */
module.exports = function directImports({ types: t }) {
  return {
    visitor: {
      Program: {
        enter(program) {
          for (const statement of program.get('body')) {
            if (!statement.isImportDeclaration() || statement.node.importKind === 'type') continue;
            const entry = entries.get(statement.node.source.value);
            if (entry) statement.replaceWithMultiple(direct(statement.node, exportsOf(entry), t));
          }
        },
      },
    },
  };
};

const packages = join(__dirname, '../../packages');
const entries = new Map([
  ['kad-ui-library', join(packages, 'kad-ui-library/src/index.ts')],
  ['kad-engine', join(packages, 'kad-engine/src/index.ts')],
]);

function direct({ specifiers, source }, files, t) {
  const others = [];
  const imports = [];
  for (const specifier of specifiers) {
    const origin = specifier.importKind !== 'type' && specifier.imported && files.get(specifier.imported.name);
    if (!origin) others.push(specifier);
    else {
      const imported = t.importSpecifier(specifier.local, t.identifier(origin.name));
      imports.push(t.importDeclaration([imported], t.stringLiteral(origin.file)));
    }
  }
  return others.length ? [...imports, t.importDeclaration(others, source)] : imports;
}

const known = new Map();

/** Each name that a file offers, with the file that defines it. */
function exportsOf(file) {
  const found = known.get(file) ?? readExports(file);
  known.set(file, found);
  return found;
}

function readExports(file) {
  const names = new Map();
  const options = { filename: file, configFile: false, babelrc: false, parserOpts: { plugins: ['typescript', 'jsx'] } };
  for (const statement of parse(readFileSync(file, 'utf8'), options).program.body) {
    if (statement.exportKind === 'type' || !statement.type.startsWith('Export')) continue;
    const source = statement.source?.value;
    if (statement.type === 'ExportAllDeclaration') {
      for (const [name, origin] of exportsOf(fileOf(file, source))) names.set(name, origin);
    }
    for (const specifier of statement.specifiers ?? []) {
      if (specifier.exportKind === 'type' || specifier.type !== 'ExportSpecifier') continue;
      const isOurs = source?.startsWith('.');
      const target = isOurs ? withoutEnding(fileOf(file, source)) : source;
      if (target) names.set(specifier.exported.name, { file: target, name: specifier.local.name });
    }
    for (const name of declared(statement.declaration)) names.set(name, { file: withoutEnding(file), name });
  }
  return names;
}

const declared = (declaration) =>
  declaration?.declarations?.map(({ id }) => id.name).filter(Boolean) ?? (declaration?.id ? [declaration.id.name] : []);

const fileOf = (from, source) =>
  ['.ts', '.tsx', '/index.ts'].map((ending) => join(dirname(from), source) + ending).find(existsSync);

// The bundler chooses between a phone's file and the browser's.
const withoutEnding = (file) => file.replace(/(\/index)?\.tsx?$/, '');
