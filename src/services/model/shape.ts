type Test = (value: unknown) => boolean;

/**
 * Describes the parts of a value that its reader relies on: `{}` is an object with at least the given members, `[]` an
 * array, `[{}]` an array of objects. A function is a custom check.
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

export function fits(value: unknown, shape: Shape | undefined): boolean {
  if (shape === undefined) return true;
  if (typeof shape === 'function') return shape(value);
  if (Array.isArray(shape)) return Array.isArray(value) && value.every((entry) => fits(entry, shape[0]));
  return isRecord(value) && Object.entries(shape).every(([member, inner]) => fits(value[member], inner));
}

/** A non-empty string. */
export const text: Test = (value) => typeof value === 'string' && value !== '';

/** For optional values: the services omit the member, or send null or an empty string. */
export const maybe =
  (shape: Shape): Test =>
  (value) =>
    value == null || value === '' || fits(value, shape);

/** An object with any keys, whose values all have the same shape. */
export const recordOf =
  (shape: Shape): Test =>
  (value) =>
    isRecord(value) && fits(Object.values(value), [shape]);

/** The minimum for a response to be cached: an array, or a non-empty object. */
export const something: Test = (value) => Array.isArray(value) || (isRecord(value) && Object.keys(value).length > 0);
