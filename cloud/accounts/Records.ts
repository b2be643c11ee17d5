import { randomUUID } from 'node:crypto';

type Saved = Record<string, unknown>;

const isRecord = (value: unknown): value is Saved =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Keeps what a person saves, by address. An address holds one value, or a list: what is added to it gets an address
 * of its own below it.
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

  /** Anything but a record replaces what the address held. */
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

  /** For an entry whose list nobody names. */
  mergeWhere(isMeant: (entry: Saved) => boolean, changes: unknown): unknown {
    const found = [...this.values].find(([, value]) => isRecord(value) && isMeant(value));
    return found && this.merge(found[0], changes);
  }

  remove(address: string) {
    for (const key of this.values.keys()) if (`${key}/`.startsWith(`${address}/`)) this.values.delete(key);
  }
}
