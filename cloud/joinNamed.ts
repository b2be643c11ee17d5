import { noteFlaw } from './loadFolder';

/** Merges the tables of several files. A duplicate name is reported, and its first row is used. */
export function joinNamed<Table extends object | undefined>(tables: readonly Table[]) {
  const joined: Record<string, unknown> = {};
  for (const [name, row] of tables.flatMap((table) => Object.entries(table ?? {}))) {
    if (joined[name]) noteFlaw(`"${name}" is given twice: take it out of the file that had it first.`);
    joined[name] ??= row;
  }
  return joined as NonNullable<Table>;
}
