/** What an answer has to hold. Without it the request counts as failed, and what is stored stays. */
export function given<Value>(value: Value | null | undefined): Value {
  if (value == null) throw new Error('The answer lacks what was asked for');
  return value;
}
