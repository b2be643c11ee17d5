export type Prefixed<Prefix extends string, Table> = {
  readonly [Key in keyof Table & string as `${Prefix}${Key}`]: Table[Key];
};

/** Adds the prefix to every key of a table, since components use the full keys. */
export function prefixed<Prefix extends string, Table extends object>(prefix: Prefix, table: Table) {
  return Object.fromEntries(Object.entries(table).map(([key, value]) => [prefix + key, value])) as Prefixed<
    Prefix,
    Table
  >;
}

type Numbered<Prefix extends string, Numbers extends readonly number[]> = {
  readonly [N in Numbers[number] as `${Prefix}${N}`]: N;
};

/** A table of numbers whose keys end in their value. */
export function numbered<Prefix extends string, const Numbers extends readonly number[]>(
  prefix: Prefix,
  numbers: Numbers,
) {
  return Object.fromEntries(numbers.map((n) => [prefix + n, n])) as Numbered<Prefix, Numbers>;
}
