/**
 * The bundler puts what two screens share into a file that the page loads before anything shows: the more screens, the
 * longer that takes. Here it comes with the first screen that needs it.
 */
module.exports = (serialize) => async (entry, preModules, graph, options) => {
  const output = await serialize(entry, preModules, graph, options);
  const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const shared = scripts.find(({ filename }) => filename.includes('/__common-'));
  if (!shared) return output;

  const isShared = new Set(shared.metadata.modulePaths);
  const needsShared = ({ metadata }) =>
    metadata.modulePaths.some((path) =>
      [...graph.dependencies.get(path).dependencies.values()].some(({ absolutePath }) => isShared.has(absolutePath)),
    );
  const alone = scripts.filter(({ metadata }) => metadata.isAsync).filter((script) => !needsShared(script));

  // The page leaves out scripts that load later, and takes in links to other sites as they are.
  shared.metadata.isAsync = true;
  const source = waitingScript(shared, alone);
  output.artifacts.push({ type: 'css-external', filename: 'late-shared-code', metadata: {}, source });
  return output;
};

const address = ({ filename }) => `/${filename}`;

/**
 * Stands before the app's own code, which sets and later calls the function that loads a file. One after the other: a
 * screen that runs without the shared code could never be tried again.
 */
const waitingScript = (shared, alone) => `<script>
  (() => {
    const shared = ${JSON.stringify(address(shared))};
    const alone = ${JSON.stringify(alone.map(address))};
    let load;
    Object.defineProperty(window, '__loadBundleAsync', {
      get: () => load && ((file) => (alone.includes(file) ? load(file) : load(shared).then(() => load(file)))),
      set: (loadFile) => (load = loadFile),
    });
  })();
</script>`;
