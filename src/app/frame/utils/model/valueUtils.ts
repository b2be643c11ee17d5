const isUndefined = (value: unknown) => value === undefined;
const isNull = (value: unknown) => value === null || value === 'null';
const isNil = (value: unknown) => isUndefined(value) || isNull(value);
const isString = (value: unknown): value is string => !isNil(value) && typeof value === 'string';
const isArray = (value: unknown): value is readonly unknown[] => Array.isArray(value);

/** Also what JavaScript makes a number of: "12", an empty text, true, null. */
const isNumber = (value: unknown) => !isUndefined(value) && !Number.isNaN(Number(value));
const numberOf = (value: unknown) => (isNumber(value) ? Number(value) : 0);

/** Of numbers and truth values always true. */
function isEmpty(value: unknown): boolean {
  if (typeof value === 'string' || isArray(value)) return value.length === 0;
  if (value instanceof Map || value instanceof Set) return value.size === 0;
  return typeof value !== 'object' || value === null || Object.keys(value).length === 0;
}

const kinds: Record<string, (new (...args: never[]) => object) | undefined> = {
  string: String,
  number: Number,
  array: Array,
};

/** Questions about a value. What isn't a number is compared as 0. */
export const checkUtils = (value: unknown) => ({
  isUndefined: () => isUndefined(value),
  isNull: () => isNull(value),
  isNil: () => isNil(value),
  typeOf: (name: string) => typeof value === name,
  /** Of "string", "number" and "array". */
  instanceOf: (kind: string) => kinds[kind] !== undefined && value instanceof kinds[kind],
  isString: () => isString(value),
  isNumber: () => isNumber(value),
  isArray: () => isArray(value),
  isObj: () => !isNil(value) && typeof value === 'object' && !isArray(value),
  gt: (limit: number) => numberOf(value) > limit,
  gte: (limit: number) => numberOf(value) >= limit,
  lt: (limit: number) => numberOf(value) < limit,
  lte: (limit: number) => numberOf(value) <= limit,
  isEqualTo: (other: unknown) => JSON.stringify(value) === JSON.stringify(other),
  isEmpty,
});

/** The first letter in upper case, the rest as it is. */
export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** A text of no more than so many letters, and the ending where it was longer. */
export const trunc = (text: string, length: number, ending = '...') =>
  text.length > length ? text.slice(0, length) + ending : text;

const withWords = (text: string, separator: string) =>
  text.replace(/([a-z])([A-Z])/g, `$1${separator}$2`).toLowerCase();

/** Forms of a text. What is none counts as the empty one. */
export function stringUtils(value: unknown) {
  const text = isString(value) ? value : '';
  return {
    toKebabCase: () => withWords(text, '-'),
    toSnakeCase: () => withWords(text, '_'),
    toCamelCase: () => text.toLowerCase().replace(/[^a-z0-9]+([a-z0-9])/g, (_, letter: string) => letter.toUpperCase()),
    toUpperCase: () => text.toUpperCase(),
    toLowerCase: () => text.toLowerCase(),
    capitalize: () => capitalizeFirstLetter(text.toLowerCase()),
    truncate: (length: number) => trunc(text, length),
    /** Pieces of this length; the last may be shorter. */
    chunk: (length: number): readonly string[] => text.match(new RegExp(`[^]{1,${length}}`, 'g')) ?? [],
  };
}

export function arrayUtils(value: unknown) {
  const list = isArray(value) ? value : [];
  return { len: () => list.length, toString: (separator?: string) => list.join(separator) };
}

export const numberUtils = (value: unknown) => ({ checkNumberIsEven: () => numberOf(value) % 2 === 0 });

/** With two digits at least: "05". */
export const NumToStringDouble0 = (value: number) => String(value).padStart(2, '0');
