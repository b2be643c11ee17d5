/**
 * Accepts finite numbers and numeric strings, but not blank ones, which `Number` turns into 0.
 */
export const stringIsNumeric = (value: unknown): value is string | number =>
  typeof value === 'string' ? value.trim() !== '' && Number.isFinite(Number(value)) : Number.isFinite(value);
