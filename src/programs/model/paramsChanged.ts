type Values = Readonly<Record<string, unknown>>;

/** Whether one of the first values is another among the second. What is missing counts as "0". */
export const paramsChanged = (first: Values | null | undefined, second: Values | null | undefined): boolean =>
  Object.entries(first ?? {}).some(([name, value]) => (value || '0') !== (second?.[name] || '0'));
