import type { IModuleContract } from '../contract';
import {
  type ConsumedServices,
  getServiceConsumers,
  registerComponent,
  registerConsumedServices,
  registerListener,
  registerMethod,
  removeListener,
  sendBroadcast,
} from './registry';

/** Fills the registry from the packages. */
export class ModuleInitializer {
  private modules: ReadonlyMap<string, IModuleContract> = new Map();
  private order: string[] = [];

  constructor(private readonly modulesConfig: Record<string, unknown> = {}) {}

  modulesCreated(modules: ReadonlyMap<string, IModuleContract>, order: string[]) {
    this.modules = modules;
    this.order = order;
    registerConsumedServices(servicesConsumedBy(modules));
  }

  /** A package that fails loses its remaining steps; the others go on. */
  init() {
    for (const id of this.order) {
      try {
        const module = this.modules.get(id);
        if (!module) throw new Error('No such package');
        this.initModule(id, module);
      } catch (error) {
        console.error('ERROR INITIALIZING MODULE', id, error instanceof Error ? error.message : error);
      }
    }
  }

  private initModule(id: string, module: IModuleContract) {
    const prefix = module.prefix();
    module.init?.(this.modulesConfig[id]);
    provideServices(module);
    for (const { id, generator } of module.components?.() ?? []) registerComponent(id, generator);
    for (const { id, generator } of module.methods?.() ?? []) registerMethod(id, generator);
    const listeners = module.listeners?.((listenerId) => removeListener(listenerId, prefix)) ?? [];
    for (const { id, callback } of listeners) registerListener(id, prefix, callback);
    module.registerBroadcasts?.(
      (broadcastId) =>
        (...args) =>
          sendBroadcast(broadcastId, ...args),
    );
  }
}

function provideServices(module: IModuleContract) {
  try {
    for (const [name, provide] of Object.entries(module.providedServices?.() ?? {})) provide(getServiceConsumers(name));
  } catch (error) {
    console.error(`FATAL ERROR, cannot init module ${module.prefix()} providers`, error);
  }
}

function servicesConsumedBy(modules: ReadonlyMap<string, IModuleContract>) {
  const services: ConsumedServices = {};
  for (const module of modules.values()) {
    const values = module.consumedServices
      ? Object.entries(module.consumedServices() ?? {}).map(([name, value]) => ({ name, module, value }))
      : Object.entries(module.consumedServicesFunctions?.() ?? {}).map(([name, generator]) => ({
          name,
          module,
          generator,
        }));
    for (const { name, ...consumer } of values) services[name] = [...(services[name] ?? []), consumer];
  }
  return services;
}
