/** Variable names that are reserved for the text engine. */
const engineOptions = ['scope', 'message', 'defaults', 'defaultValue', 'count'];

/** Whether a variable can be inserted into a text, and the value to insert. */
export function sanifyTranslationVariable(name: string, value: unknown): { isValid: boolean; cleanedValue: unknown } {
  if (engineOptions.includes(name)) return { isValid: true, cleanedValue: value };
  if (typeof value === 'number' || typeof value === 'string') return { isValid: true, cleanedValue: String(value) };
  return value ? { isValid: false, cleanedValue: value } : { isValid: true, cleanedValue: String(value) };
}
