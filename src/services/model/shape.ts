interface Test {
  /** Whether a value fits. A list of one holds the value in the form that its reader expects. */
  (value: unknown): boolean | readonly [unknown];
  /** What it describes beside its own check. */
  readonly form?: Shape;
}

/**
 * Describes the parts of a value that its reader relies on: `{}` is an object with at least the given members, `[]` an
 * array, `[{}]` an array of objects, from which all other entries are left out. A function is a custom check.
 */
export type Shape = Test | readonly [] | readonly [Shape] | { readonly [member: string]: Shape | undefined };

/** The shapes that are compatible with a type. */
export type ShapeOf<Value> = unknown extends Value
  ? Shape
  : Value extends readonly (infer Entry)[]
    ? Test | readonly [] | readonly [ShapeOf<Entry>]
    : Value extends object
      ? Test | { readonly [Member in keyof Value]?: ShapeOf<Value[Member]> }
      : Test;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isSame = (list: readonly unknown[], entries: readonly unknown[]) =>
  list.length === entries.length && list.every((entry, index) => entry === entries[index]);

/** The value as its reader expects it, in a list of one; false if it doesn't fit. What fits as it is stays the same. */
export function sift(value: unknown, shape: Shape | undefined): readonly [unknown] | false {
  if (shape === undefined) return [value];
  if (typeof shape === 'function') {
    const result = shape(value);
    return result === true ? [value] : result;
  }
  if (Array.isArray(shape)) {
    if (!Array.isArray(value)) return false;
    const [ofEntries] = shape as readonly Shape[];
    const entries = value.flatMap((entry) => sift(entry, ofEntries) || []);
    // If none of its records fits, the list holds something else.
    if (entries.length === 0 && value.length > 0 && typeof ofEntries !== 'function') return false;
    return [isSame(value, entries) ? value : entries];
  }
  if (!isRecord(value)) return false;
  const changes: Record<string, unknown> = {};
  for (const [member, inner] of Object.entries(shape)) {
    const sifted = sift(value[member], inner);
    if (!sifted) return false;
    if (sifted[0] !== value[member]) changes[member] = sifted[0];
  }
  return [Object.keys(changes).length > 0 ? { ...value, ...changes } : value];
}

/** Whether the value fits as it is. */
export function fits(value: unknown, shape: Shape | undefined): boolean {
  const sifted = sift(value, shape);
  return sifted !== false && sifted[0] === value;
}

/** A non-empty string. */
export const text: Test = (value) => typeof value === 'string' && value !== '';

/** For optional values: the services omit the member, or send null or an empty string. The reader gets undefined. */
export const maybe =
  (shape: Shape): Test =>
  (value) =>
    value == null || value === '' ? [undefined] : sift(value, shape);

/** For a list without which a response has failed. Any other one at the top of a response may be missing. */
export const demanded =
  (shape: Shape): Test =>
  (value) =>
    sift(value, shape);

/** For a list that the services omit when it would be empty, or send as null or an empty string. */
export const listOrNone =
  (shape: Shape): Test =>
  (value) =>
    value == null || value === '' ? [[]] : sift(value, [shape]);

/** A record without its null members: some services also name what isn't there. */
export const withoutNulls: Test = (value) => {
  if (!isRecord(value)) return false;
  if (!Object.values(value).includes(null)) return true;
  return [Object.fromEntries(Object.entries(value).filter(([, member]) => member !== null))];
};

/**
 * A record that a service may return as it was sent, although the app reads other names: `{ note: 'notes' }`. What the
 * service itself has under the name that is read comes first.
 */
export const maybeAsSent =
  (names: Readonly<Record<string, string>>, shape: Shape = {}): Test =>
  (value) => {
    if (!isRecord(value) || !Object.keys(names).some((sent) => sent in value)) return sift(value, shape);
    const record = { ...value };
    for (const [sent, read] of Object.entries(names)) {
      record[read] ??= value[sent] ?? undefined;
      delete record[sent];
    }
    return sift(record, shape);
  };

/** Lists of appliances are long: what has no null isn't copied. */
function stripped(value: unknown): unknown {
  if (Array.isArray(value)) {
    const entries = value.map(stripped);
    return isSame(value, entries) ? value : entries;
  }
  if (!isRecord(value)) return value;
  const kept: Record<string, unknown> = {};
  let isWhole = true;
  for (const name of Object.keys(value)) {
    const member = stripped(value[name]);
    if (member !== null) kept[name] = member;
    if (member === null || member !== value[name]) isWhole = false;
  }
  return isWhole ? value : kept;
}

/** What has this shape, without the null members of its records at any depth. */
export function withoutAnyNulls(form: Shape): Test {
  const strip = (value: unknown) => {
    const sifted = sift(value, form);
    return sifted && ([stripped(sifted[0])] as const);
  };
  return Object.assign(strip, { form });
}

/** An object with any keys, whose values all have the same shape; all others are left out. */
export const recordOf =
  (shape: Shape): Test =>
  (value) => {
    if (!isRecord(value)) return false;
    const entries = Object.entries(value).flatMap(([key, entry]) => {
      const sifted = sift(entry, shape);
      return sifted ? [[key, sifted[0]] as const] : [];
    });
    const isWhole = isSame(
      Object.values(value),
      entries.map(([, entry]) => entry),
    );
    return isWhole || [Object.fromEntries(entries)];
  };

/** A number that some services send as a text. Anything else stays as it is. */
export const numeric: Test = (value) =>
  typeof value === 'string' && value.trim() !== '' && Number.isFinite(Number(value)) ? [Number(value)] : true;

/** The minimum for a response to be cached: an array, or a non-empty object. */
export const something = (value: unknown) => Array.isArray(value) || (isRecord(value) && Object.keys(value).length > 0);
