/**
 * The bundler puts what two screens share into a file that the page loads before anything shows. The more screens, the
 * longer that would take. This makes it load beside the first page: a screen that needs it waits for both.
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

  // Scripts that load later are left out of the page; a link from outside stands in it as it is.
  shared.metadata.isAsync = true;
  const source = waitingScript(shared, alone);
  output.artifacts.push({ type: 'css-external', filename: 'late-shared-code', metadata: {}, source });
  return output;
};

const address = ({ filename }) => `/${filename}`;

/** Stands before the app's own code, which sets and later calls the function that loads a file. */
const waitingScript = (shared, alone) => `<script>
  (() => {
    const shared = ${JSON.stringify(address(shared))};
    const alone = ${JSON.stringify(alone.map(address))};
    let load;
    Object.defineProperty(window, '__loadBundleAsync', {
      get: () => load && ((file) => Promise.all([load(file), alone.includes(file) || load(shared)])),
      set(loadFile) {
        load = loadFile;
        addEventListener('load', () => load(shared).catch(() => {}));
      },
    });
  })();
</script>`;
