type Node = Record<string, unknown>;

/**
 * An object such as `state.orders.groups[0]` is a record: it has a number and is saved on its own. In `parts`, the
 * state without its records, `[number]` stands in its place.
 */
export interface Changes {
  records: Record<number, Node>;
  parts: Record<string, Node>;
}

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

/**
 * Plain JSON that notices its changes, so that saving and undoing cost what has changed, not what is kept.
 * A new object is handed out as it is until the next save, and watched from then on.
 */
export class WatchedRecords<Root extends object> {
  readonly root: Root;
  private readonly kept: Node = {};
  private readonly proxies = new WeakMap<Node, Node>();
  private readonly targets = new WeakMap<Node, Node>();
  /** Each watched object with its record. What lies above the records stands for itself. */
  private readonly owners = new WeakMap<Node, Node>();
  private numbers = new WeakMap<Node, number>();
  private lastNumber = 0;
  /** What was written to since the last save, each with its former fields. */
  private readonly changed = new Map<Node, Node>();

  constructor() {
    this.root = this.watched(this.kept) as Root;
  }

  get hasChanged() {
    return this.changed.size > 0;
  }

  /** What changed since `settle`, or everything. */
  changes({ isWhole = false } = {}): Changes {
    if (isWhole) this.numbers = new WeakMap();
    const changes: Changes = { records: {}, parts: {} };
    const add = (record: Node) => {
      const number = this.numbers.get(record) ?? ++this.lastNumber;
      this.numbers.set(record, number);
      this.adoptAll(record, record);
      changes.records[number] = record;
      return number;
    };
    const owners = new Set([...this.changed.keys()].map((node) => this.owners.get(node)));
    for (const owner of owners) if (owner && this.numbers.has(owner)) add(owner);
    for (const [name, part] of this.adoptAll(this.kept)) {
      const lists = this.adoptAll(part);
      const isChanged = [this.kept, part, ...lists.map(([, list]) => list)].some((node) => this.changed.has(node));
      if (!isWhole && !isChanged) continue;
      changes.parts[name] = { ...part };
      for (const [field, list] of lists) {
        const references = this.adoptAll(list).map(([key, record]) => [key, [this.numbers.get(record) ?? add(record)]]);
        changes.parts[name][field] = Object.assign(
          Array.isArray(list) ? [...list] : { ...list },
          Object.fromEntries(references),
        );
      }
    }
    return changes;
  }

  settle() {
    this.changed.clear();
  }

  undo() {
    for (const [node, before] of this.changed) {
      if (Array.isArray(node)) node.length = 0;
      for (const name of Object.keys(node)) delete node[name];
      Object.assign(node, before);
    }
    this.changed.clear();
  }

  private watched(node: Node): Node {
    const known = this.proxies.get(node);
    if (known) return known;
    const proxy = new Proxy(node, {
      get: (_, name: string) => {
        const value = node[name];
        return isNode(value) && this.owners.has(value) ? this.watched(value) : value;
      },
      set: (_, name: string, value) => {
        const next = this.targets.get(value) ?? value;
        if (node[name] === next && name in node) return true;
        this.note(node);
        return Reflect.set(node, name, next);
      },
      deleteProperty: (_, name: string) => {
        if (name in node) this.note(node);
        return Reflect.deleteProperty(node, name);
      },
    });
    this.proxies.set(node, proxy);
    this.targets.set(proxy, node);
    return proxy;
  }

  private note(node: Node) {
    if (!this.changed.has(node)) this.changed.set(node, Object.assign(Array.isArray(node) ? [] : {}, node));
  }

  /** Watches the objects in these fields from now on; of a record, everything under it. */
  private adoptAll(holder: Node, record?: Node): [name: string, node: Node][] {
    return Object.entries(holder).flatMap(([name, value]) => {
      if (!isNode(value)) return [];
      const node = this.adopt(value, record);
      if (node !== value) holder[name] = node;
      if (record) this.adoptAll(node, record);
      return [[name, node]];
    });
  }

  /** What another record holds is copied: a restart would part the two as well. */
  private adopt(value: Node, record?: Node): Node {
    const target = this.targets.get(value) ?? value;
    const owner = this.owners.get(target);
    const node = owner && owner !== (record ?? target) ? JSON.parse(JSON.stringify(target)) : target;
    this.owners.set(node, record ?? node);
    return node;
  }
}

/** The state that was saved in these steps. */
export function joined(steps: Changes[]): object {
  const state: Record<string, Node> = {};
  const records: Changes['records'] = {};
  for (const step of steps) {
    Object.assign(state, step.parts);
    Object.assign(records, step.records);
  }
  for (const list of Object.values(state).flatMap(Object.values).filter(isNode)) {
    for (const [name, reference] of Object.entries(list)) {
      if (Array.isArray(reference)) list[name] = records[reference[0]];
    }
  }
  return state;
}
