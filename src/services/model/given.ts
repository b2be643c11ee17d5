/** Throws if the value is missing in a response. The request then counts as failed, and nothing is stored. */
export function given<Value>(value: Value | null | undefined): Value {
  if (value == null) throw new Error('The answer lacks what was asked for');
  return value;
}
