const isUndefined = (value: unknown) => value === undefined;
const isNull = (value: unknown) => value === null || value === 'null';
const isNil = (value: unknown) => isUndefined(value) || isNull(value);
const isString = (value: unknown): value is string => !isNil(value) && typeof value === 'string';

/** The first letter in upper case, the rest as it is. */
export const capitalizeFirstLetter = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

/** Cuts a text to the given length; `ending` is only added to one that was longer. */
export const trunc = (text: string, length: number, ending = '...') =>
  text.length > length ? text.slice(0, length) + ending : text;

const withWords = (text: string, separator: string) =>
  text.replace(/([a-z])([A-Z])/g, `$1${separator}$2`).toLowerCase();

/** Helpers for a text. Anything but a string counts as an empty one. */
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
