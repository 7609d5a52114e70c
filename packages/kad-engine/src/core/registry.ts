import type { ComponentType } from 'react';
import type { RegistryComponents, RegistryMethods } from './registryEntries';

/** What packages offer one another, by id: components, functions, listeners and services. */

// biome-ignore lint/suspicious/noExplicitAny: the registry holds components with props of every type
type AnyComponent = ComponentType<any>;
type Listener = (...args: unknown[]) => void;
type Method = (...args: never[]) => unknown;

interface ServiceConsumer {
  module: object;
  value?: unknown;
  generator?: () => unknown;
}
export type ConsumedServices = Record<string, ServiceConsumer[]>;

const componentGenerators = new Map<string, () => AnyComponent>();
const components = new Map<string, AnyComponent>();
const methods = new Map<string, () => Method>();
const listeners = new Map<string, Map<string, Listener>>();
let consumed: ConsumedServices = {};

export function registerComponent(id: string, generator: () => AnyComponent) {
  componentGenerators.set(id, generator);
  components.delete(id);
}

export function registerMethod(id: string, generator: () => Method) {
  methods.set(id, generator);
}

export function registerListener(id: string, owner: string, callback: Listener) {
  const owners = listeners.get(id) ?? new Map<string, Listener>();
  listeners.set(id, owners.set(owner, callback));
}

export function removeListener(id: string, owner: string) {
  listeners.get(id)?.delete(owner);
}

export function sendBroadcast(id: string, ...args: unknown[]) {
  for (const callback of [...(listeners.get(id)?.values() ?? [])]) callback(...args);
}

export function registerConsumedServices(services: ConsumedServices) {
  consumed = services;
}

export function getServiceConsumers(name: string): ServiceConsumer[] {
  return consumed[name] ?? [];
}

export const moduleRegistry = {
  hasComponent: (id: keyof RegistryComponents) => componentGenerators.has(id),

  /** The same component each time: a new one would lose its state whenever its host renders. */
  component<Id extends keyof RegistryComponents>(id: Id) {
    const made = components.get(id) ?? componentGenerators.get(id)?.();
    if (made) components.set(id, made);
    return made as RegistryComponents[Id] | undefined;
  },

  hasMethod: (id: keyof RegistryMethods) => methods.has(id),

  invoke<Id extends keyof RegistryMethods>(id: Id, ...args: unknown[]) {
    return methods.get(id)?.()(...(args as never[])) as RegistryMethods[Id] | undefined;
  },
};

export type ModuleRegistry = typeof moduleRegistry;
