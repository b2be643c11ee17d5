type Values = Readonly<Record<string, unknown>>;

/** Whether a value in `first` differs from the one in `second`. A missing value counts as "0". */
export const paramsChanged = (first: Values | null | undefined, second: Values | null | undefined): boolean =>
  Object.entries(first ?? {}).some(([name, value]) => (value || '0') !== (second?.[name] || '0'));
