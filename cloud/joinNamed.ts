import { noteFlaw } from './loadFolder';

/** One table from the rows of several files. A name belongs to one of them. */
export function joinNamed<Table extends object | undefined>(tables: readonly Table[]) {
  const joined: Record<string, unknown> = {};
  for (const [name, row] of tables.flatMap((table) => Object.entries(table ?? {}))) {
    if (joined[name]) noteFlaw(`"${name}" is given twice: take it out of the file that had it first.`);
    joined[name] ??= row;
  }
  return joined as NonNullable<Table>;
}
