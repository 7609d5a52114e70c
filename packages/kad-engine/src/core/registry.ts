import type { ComponentType } from 'react';

/** What packages offer one another: views, functions, listeners and services, under texts that name them. */

// biome-ignore lint/suspicious/noExplicitAny: the registry holds views of every kind of properties
type AnyView = ComponentType<any>;
type Listener = (...args: unknown[]) => void;
type Method = (...args: never[]) => unknown;

interface ServiceConsumer {
  module: object;
  value?: unknown;
  generator?: () => unknown;
}
export type ConsumedServices = Record<string, ServiceConsumer[]>;

const componentGenerators = new Map<string, () => AnyView>();
const components = new Map<string, AnyView>();
const methods = new Map<string, () => Method>();
const listeners = new Map<string, Map<string, Listener>>();
let consumed: ConsumedServices = {};

export function registerComponent(id: string, generator: () => AnyView) {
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

/** The look-ups. */
export const moduleRegistry = {
  hasComponent: (id: string) => componentGenerators.has(id),

  /** The same view each time: a new one would lose its state whenever its host draws. */
  component(id: string): AnyView | undefined {
    const made = components.get(id) ?? componentGenerators.get(id)?.();
    if (made) components.set(id, made);
    return made;
  },

  hasMethod: (id: string) => methods.has(id),

  invoke(id: string, ...args: unknown[]): unknown {
    return methods.get(id)?.()(...(args as never[]));
  },
};

export type ModuleRegistry = typeof moduleRegistry;
