import { Script } from 'node:vm';
import JestRuntime from 'jest-runtime';

const Runtime = JestRuntime.default;

/** What a worker has compiled already, for each project. */
const compiled = new Map();

/**
 * Jest's runtime for tests that load the whole app again and again: it reads and compiles a file once for each worker.
 * Jest's own does so after every `jest.resetModules`, which takes longer than to run the files. Not for watching files.
 */
export default class extends Runtime {
  constructor(config, ...rest) {
    super(config, ...rest);
    if (!compiled.has(config.id)) compiled.set(config.id, { files: new Map(), scripts: new Map() });
    Object.assign(this, compiled.get(config.id));
  }

  transformFile(filename, options) {
    const held = this.files.get(filename);
    if (held) {
      this._fileTransforms.set(filename, held.transform);
      if (held.transform.sourceMapPath) this._sourceMapRegistry.set(filename, held.transform.sourceMapPath);
      return held.code;
    }
    const code = super.transformFile(filename, options);
    const transform = this._fileTransforms.get(filename);
    // Jest's own modules have none.
    if (transform) this.files.set(filename, { code, transform });
    return code;
  }

  createScriptFromCode(code, filename) {
    const held = this.scripts.get(filename);
    if (held?.code === code) return held.script;
    const columnOffset = this._fileTransforms.get(filename)?.wrapperLength;
    const script = new Script(this.wrapCodeInModuleWrapper(code), { filename, columnOffset });
    this.scripts.set(filename, { code, script });
    return script;
  }
}
