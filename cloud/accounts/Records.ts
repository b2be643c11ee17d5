import { randomUUID } from 'node:crypto';

type Saved = Record<string, unknown>;

const isRecord = (value: unknown): value is Saved =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Stores a person's records by path. A path contains one value or a list, whose entries get paths of their own below
 * it.
 */
export class Records {
  private readonly values = new Map<string, unknown>();

  list(address: string): unknown[] {
    const below = `${address}/`;
    const isEntry = (key: string) => key.startsWith(below) && !key.slice(below.length).includes('/');
    return [...this.values].flatMap(([key, value]) => (isEntry(key) ? [value] : []));
  }

  read(address: string): unknown {
    if (this.values.has(address)) return this.values.get(address);
    const entries = this.list(address);
    return entries.length ? entries : undefined;
  }

  /** An object is added to a list; any other value replaces the stored one. */
  add<Value>(address: string, value: Value): Value {
    if (!isRecord(value)) return this.replace(address, value);
    const { id = randomUUID() } = value as Saved;
    return this.replace(`${address}/${String(id)}`, { id, ...value });
  }

  addAll(address: string, values: readonly unknown[] = []) {
    for (const value of values) this.add(address, value);
  }

  replace<Value>(address: string, value: Value): Value {
    this.values.set(address, value);
    return value;
  }

  merge(address: string, changes: unknown): unknown {
    const known = this.values.get(address);
    return this.replace(address, isRecord(known) && isRecord(changes) ? { ...known, ...changes } : changes);
  }

  /** Merges changes into the matching entry, for requests that don't name its list. */
  mergeWhere(isMeant: (entry: Saved) => boolean, changes: unknown): unknown {
    const found = [...this.values].find(([, value]) => isRecord(value) && isMeant(value));
    return found && this.merge(found[0], changes);
  }

  remove(address: string) {
    for (const key of this.values.keys()) if (`${key}/`.startsWith(`${address}/`)) this.values.delete(key);
  }
}
