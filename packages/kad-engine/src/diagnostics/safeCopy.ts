// No screen uses this yet.

const MAX_DEPTH = 7;
const MAX_LENGTH = 100;

/** A copy of anything that can be shown: bounded, without functions, and never failing on the way. */
export function safeCopy(value: unknown, depth = 0): unknown {
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Error) return `[Error: ${value.message}]`;
  if (depth > MAX_DEPTH) return '[max depth]';
  if (Array.isArray(value)) {
    return value.length > MAX_LENGTH
      ? `[Array(${value.length})]`
      : value.map((element) => safeCopy(element, depth + 1));
  }
  try {
    const properties = Object.entries(Object.getOwnPropertyDescriptors(value));
    if (isNavigationContext(value)) return '[NavigationContext]';
    const readable = properties.filter(([, property]) => !property.set);
    return Object.fromEntries(readable.map(([name, property]) => [name, copyOf(property, value, depth + 1)]));
  } catch {
    return '[inaccessible]';
  }
}

function copyOf(property: PropertyDescriptor, owner: object, depth: number) {
  if (!property.get) return safeCopy(property.value, depth);
  try {
    return safeCopy(property.get.call(owner), depth);
  } catch {
    return '[inaccessible]';
  }
}

function isNavigationContext(value: object) {
  try {
    return Object.hasOwn(value, 'getKey') && (value as { isDefault?: unknown }).isDefault === true;
  } catch {
    return false;
  }
}
