import type { ScreenConfiguration } from '../contract';
import { AppLauncher } from './AppLauncher';
import { engine } from './globalEngine';
import { ModuleInitializer } from './ModuleInitializer';
import { type EngineConfig, type ModuleGenerators, ModuleManager } from './ModuleManager';
import { moduleRegistry } from './registry';

function init(engineConfig: EngineConfig, moduleGenerators: ModuleGenerators) {
  const moduleInitializer = new ModuleInitializer(engineConfig.modulesConfig);
  const moduleManager = new ModuleManager(engineConfig, moduleGenerators, moduleInitializer);
  return { moduleRegistry, moduleInitializer, moduleManager, appLauncher: new AppLauncher(moduleManager) };
}

type EngineDependencies = ReturnType<typeof init>;

class EngineCore {
  private dependencies: Partial<EngineDependencies> = {};
  private screensByName = new Map<string | undefined, ScreenConfiguration>();

  /** Starts the engine and resolves to the function that launches the app. */
  initEngine = async (engineConfig: EngineConfig, moduleGenerators: ModuleGenerators) => {
    const dependencies = init(engineConfig, moduleGenerators);
    this.dependencies = dependencies;
    // First, so that a package can reach the registry while it starts.
    this.injectGlobalEngine(dependencies);
    dependencies.moduleManager.initModules();
    this.screensByName = new Map(this.getInitialisedScreens().map((screen) => [screen.name, screen]));
    return dependencies.appLauncher.launch;
  };

  /** Empty before the start. */
  getInitializedDependencies = () => this.dependencies;

  getInitialisedScreens = () => this.dependencies.moduleManager?.getScreens() ?? [];

  /** From an index, since the focused screen is looked up at every change of the store. */
  getScreen = (routeName: string | undefined) => this.screensByName.get(routeName);

  getTabs = () => this.dependencies.moduleManager?.getTabs() ?? [];

  getLinkDefinitions = () => this.dependencies.moduleManager?.getLinkDefinitions() ?? [];

  private injectGlobalEngine({ moduleManager }: EngineDependencies) {
    engine.moduleRegistry = moduleRegistry;
    engine.onAppStatusChange = moduleManager.onAppStatusChange;
  }
}

export const engineCore = new EngineCore();
