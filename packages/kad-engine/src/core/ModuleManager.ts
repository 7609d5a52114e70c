import type { GlobalStoreConfiguration, IModuleContract, IStatus } from '../contract';
import type { ModuleInitializer } from './ModuleInitializer';

export interface EngineConfig {
  /** Package ids; their order is the order of everything that follows. */
  modules?: string[];
  modulesConfig?: Record<string, unknown>;
}

/** Package id to a function that gives the package's class. */
export type ModuleGenerators = Record<string, () => new () => IModuleContract>;

const REQUIRED_FUNCTIONS = ['prefix'] as const;

type Lists = 'screens' | 'tabs' | 'widgets' | 'customPopups' | 'appEffects' | 'screensNotInTabs' | 'profileNavLinks';
type ItemOf<Name extends Lists> = ReturnType<NonNullable<IModuleContract[Name]>>[number];
type Hook = 'onAppSwitchToForeground' | 'onAppSwitchToBackground' | 'onLogin' | 'onLogout';

/** Owns the feature packages and collects their contributions, in package order. Nothing is cached. */
export class ModuleManager {
  readonly modules: ReadonlyMap<string, IModuleContract>;

  constructor(
    config: EngineConfig,
    generators: ModuleGenerators,
    private readonly moduleInitializer: ModuleInitializer,
  ) {
    const order = config.modules ?? [];
    this.modules = createModules(order, generators);
    moduleInitializer.modulesCreated(this.modules, order);
    validate(this.modules);
  }

  initModules = () => this.moduleInitializer.init();

  getScreens = () => this.collect('screens');
  getTabs = () => this.collect('tabs');
  getScreenWidgets = () => this.collect('widgets');
  getCustomPopups = () => this.collect('customPopups');
  getAppEffects = () => this.collect('appEffects');
  getScreensNotInTabs = () => this.collect('screensNotInTabs');
  getProfileNavLinks = () => this.collect('profileNavLinks');

  getStoreConfigurations = (): GlobalStoreConfiguration[] =>
    this.all.flatMap((module) => module.globalStoreConfiguration?.() ?? []);

  getInitialStatus = (): IStatus[] =>
    this.all.map((module) => module.status?.() ?? { id: module.prefix(), status: 'ready' });

  getLinkDefinitions = () =>
    this.all.flatMap((module) =>
      (module.deepLinks?.() ?? []).map((definition) => ({ ...definition, moduleId: module.prefix() })),
    );

  onAppStatusChange = (appState: string) => {
    if (appState === 'active') this.tell('onAppSwitchToForeground');
    if (appState === 'background') this.tell('onAppSwitchToBackground');
  };

  onLogin = () => this.tell('onLogin');
  onLogout = () => this.tell('onLogout');

  private get all() {
    return [...this.modules.values()];
  }

  private collect<Name extends Lists>(name: Name): ItemOf<Name>[] {
    return this.all.flatMap((module) => (module[name]?.() ?? []) as ItemOf<Name>[]);
  }

  private tell(hook: Hook) {
    for (const [id, module] of this.modules) {
      try {
        module[hook]?.();
      } catch (error) {
        console.error(`Module ${id} threw error in ${hook}`, error);
      }
    }
  }
}

function createModules(order: string[], generators: ModuleGenerators) {
  const modules = new Map<string, IModuleContract>();
  for (const id of order) {
    const generator = generators[id];
    if (modules.has(id) || !generator) continue;
    try {
      const Module = generator();
      modules.set(id, new Module());
    } catch {
      throw new Error(`Error constructing module ${id}`);
    }
  }
  return modules;
}

function validate(modules: ReadonlyMap<string, IModuleContract>) {
  for (const [id, module] of modules) {
    for (const name of REQUIRED_FUNCTIONS) {
      if (typeof module[name] !== 'function') throw new Error(`${id} is missing ${name} function`);
    }
    const prefix = module.prefix();
    if (typeof prefix !== 'string') throw new Error(`${id} does not return a valid prefix`);
    for (const [otherId, other] of modules) {
      if (otherId !== id && other.prefix?.() === prefix) {
        console.error(`Modules's prefix: ${prefix} used by 2 modules: ${id} , ${otherId}`);
      }
    }
  }
}
