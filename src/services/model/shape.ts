type Test = (value: unknown) => boolean;

/**
 * The outline of a value, as far as its reader relies on it: `{}` is a record with at least the members named, `[]` a
 * list, `[{}]` a list of records. A function tells for itself.
 */
export type Shape = Test | readonly [] | readonly [Shape] | { readonly [member: string]: Shape | undefined };

/** The shapes that agree with a type. */
export type ShapeOf<Value> = unknown extends Value
  ? Shape
  : Value extends readonly (infer Entry)[]
    ? Test | readonly [] | readonly [ShapeOf<Entry>]
    : Value extends object
      ? Test | { readonly [Member in keyof Value]?: ShapeOf<Value[Member]> }
      : Test;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export function fits(value: unknown, shape: Shape | undefined): boolean {
  if (shape === undefined) return true;
  if (typeof shape === 'function') return shape(value);
  if (Array.isArray(shape)) return Array.isArray(value) && value.every((entry) => fits(entry, shape[0]));
  return isRecord(value) && Object.entries(shape).every(([member, inner]) => fits(value[member], inner));
}

/** A text that isn't empty. */
export const text: Test = (value) => typeof value === 'string' && value !== '';

/** The services say "nothing" by leaving a member out, by null and by an empty text. */
export const maybe =
  (shape: Shape): Test =>
  (value) =>
    value == null || value === '' || fits(value, shape);

/** A record of any names, whose members all have one shape. */
export const recordOf =
  (shape: Shape): Test =>
  (value) =>
    isRecord(value) && fits(Object.values(value), [shape]);

/** The least that is worth storing: a list, or a record with something in it. */
export const something: Test = (value) => Array.isArray(value) || (isRecord(value) && Object.keys(value).length > 0);
