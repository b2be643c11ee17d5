/** Members that hold the id of a record. A place among stored food is also named by its id. */
const ID = /^(id|ids|\w+Ids?|foodList|foodListItem|shoppingList|shoppingListItem|zone)$/;
const FIRST = 7_000_001;

const isPlain = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
/** Where an empty value has a meaning of its own: an appliance without a connection. */
const isTelling = (name: string) => name === 'connectivity';
const isNothing = (value: unknown) =>
  value === undefined || value === '' || ((isPlain(value) || Array.isArray(value)) && Object.keys(value).length === 0);
const isDigits = (text: string) => /^[1-9]\d{0,8}$/.test(text);

/** Rebuilds a value with other leaves; the name is that of the member which holds the leaf, also for a list's entries. */
function mapLeaves(value: unknown, change: (leaf: unknown, name: string) => unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((entry) => mapLeaves(entry, change, name));
  if (!isPlain(value)) return change(value, name);
  return Object.fromEntries(Object.entries(value).map(([member, inner]) => [member, mapLeaves(inner, change, member)]));
}

/**
 * Each record has members that nobody has asked for. What it doesn't have is null in the entries of a list, and left out
 * of any other record.
 */
export const withMore = (content: unknown, isEntry = false): unknown => {
  if (Array.isArray(content)) {
    const names = content.flatMap((entry) => (isPlain(entry) ? Object.keys(entry) : []));
    const nulls = Object.fromEntries(names.map((name) => [name, null]));
    return content.map((entry) => withMore(isPlain(entry) ? { ...nulls, ...entry } : entry, true));
  }
  if (!isPlain(content)) return content;
  const members = Object.entries(content).flatMap(([name, value]) => {
    if (!isNothing(value) || isTelling(name)) return [[name, withMore(value)]];
    return isEntry ? [[name, null]] : [];
  });
  return { ...Object.fromEntries(members), ...('id' in content && { revision: 1, modifiedBy: 'service' }) };
};

/**
 * Shows records with numbers for ids, and understands these numbers in requests. Ids of one kind, such as food lists,
 * get other numbers than the same ids of another kind, such as places.
 */
export class Numbers {
  private readonly known = new Map<string, number>();
  private readonly ids = new Map<number, { id: string; kind: string }>();

  private numberOf(id: string, kind: string) {
    const key = `${kind} ${id}`;
    const number = this.known.get(key) ?? (isDigits(id) ? Number(id) : FIRST + this.known.size);
    this.known.set(key, number);
    this.ids.set(number, { id, kind });
    return number;
  }

  /** Replaces the ids in an answer. */
  write = (content: unknown, kind = '') =>
    mapLeaves(content, (leaf, name) => {
      if (typeof leaf !== 'string' || leaf === '') return leaf;
      if (/^(id|listId|inventoryId|historyId|uCreateId)$/.test(name))
        return this.numberOf(leaf, name === 'inventoryId' ? 'food list' : kind);
      // Where food is kept: at a person's own place, which is known by its id, or at a built-in one.
      const place = name === 'preservationType' ? this.known.get(`place ${leaf}`) : undefined;
      return place !== undefined && /\d/.test(leaf) ? String(place) : leaf;
    });

  /** The id behind a number, or the value itself. */
  readonly read = (value: unknown) => this.ids.get(Number(value || Number.NaN))?.id ?? value;

  /** Puts the ids back into a request's body. */
  readBody = (body: unknown) =>
    mapLeaves(body, (leaf, name) => {
      if (ID.test(name)) return this.read(leaf);
      const isOwnPlace = name === 'preservationType' && /\d/.test(String(this.read(leaf)));
      return isOwnPlace ? this.read(leaf) : leaf;
    });

  /** The kind of record that a number in a path stands for. An id that has always been a number tells nothing. */
  kindOf = (value: unknown) => (Number(value) < FIRST ? undefined : this.ids.get(Number(value))?.kind);
}
