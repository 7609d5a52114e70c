const { dirname, isAbsolute, relative } = require('node:path');
const { entries, sourceOfExports } = require('./sourceOfExports.cjs');

/**
 * Turns imports from a package's entry into imports from the files behind it. The bundler splits by file: without this,
 * whatever any screen takes from an entry would be in the first load.
 */
module.exports = ({ types }) => {
  function importDirectly(specifier, { request, name }) {
    const local = types.identifier(specifier.local.name);
    const imported =
      name === '*' ? types.importNamespaceSpecifier(local) : types.importSpecifier(local, types.identifier(name));
    return types.importDeclaration([imported], types.stringLiteral(request));
  }

  function exportDirectly(specifier, { request, name }) {
    const exported = types.identifier(specifier.exported.name);
    return types.exportNamedDeclaration(
      null,
      [
        name === '*'
          ? types.exportNamespaceSpecifier(exported)
          : types.exportSpecifier(types.identifier(name), exported),
      ],
      types.stringLiteral(request),
    );
  }

  /** Replaces a statement by one for each name whose file is known; types and unknown names stay as they are. */
  function split(path, importer, nameOf, direct) {
    const entry = entries[path.node.source?.value];
    if (!entry || path.node.importKind === 'type' || path.node.exportKind === 'type') return;
    const sources = sourceOfExports(entry);
    const isKnown = (specifier) =>
      specifier.importKind !== 'type' && specifier.exportKind !== 'type' && sources.has(nameOf(specifier));
    const known = path.node.specifiers.filter(isKnown);
    if (!known.length) return;
    const rest = path.node.specifiers.filter((specifier) => !isKnown(specifier));
    const sourceOf = (specifier) => {
      const { file, name } = sources.get(nameOf(specifier));
      return { name, request: requestFor(file, importer) };
    };
    path.replaceWithMultiple([
      ...known.map((specifier) => direct(specifier, sourceOf(specifier))),
      ...(rest.length ? [{ ...path.node, specifiers: rest }] : []),
    ]);
  }

  return {
    name: 'import-from-source',
    visitor: {
      ImportDeclaration: (path, { filename }) =>
        split(path, filename, (specifier) => specifier.imported?.name, importDirectly),
      ExportNamedDeclaration: (path, { filename }) =>
        split(path, filename, (specifier) => specifier.local?.name, exportDirectly),
    },
  };
};

/** Results are kept for every checkout of this machine, so no path may hold where this one lies. */
function requestFor(file, importer) {
  if (!isAbsolute(file)) return file;
  const path = relative(dirname(importer), file).replace(/\.tsx?$/, '');
  return path.startsWith('.') ? path : `./${path}`;
}
