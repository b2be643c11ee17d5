import type { Query } from '@/platform/database/query';
import type { SqlValue } from '@/platform/database/types';
import { DatabaseService } from './DatabaseService';

/** The database's own query, for statements that belong to no transaction. */
export const ownQuery = (): Query => DatabaseService.getInstance().query;

/** Records and lists are kept as JSON. */
const encode = (value: unknown) =>
  (typeof value === 'object' && value !== null ? JSON.stringify(value) : value) as SqlValue;

/** A row with the records in these columns read back. */
export const decode = <Row extends object>(row: Row, columns: readonly (keyof Row)[]): Row => ({
  ...row,
  ...Object.fromEntries(
    columns.flatMap((column) => (typeof row[column] === 'string' ? [[column, JSON.parse(row[column])]] : [])),
  ),
});

/** Adds all rows with one statement. The names of table and columns are the code's own. */
export function insertRows<Row extends object>(
  query: Query,
  table: string,
  columns: readonly (keyof Row & string)[],
  rows: readonly Row[],
) {
  const places = `(${columns.map(() => '?').join(', ')})`;
  return query(
    'INSERT',
    `INSERT INTO ${table} (${columns.join(', ')}) VALUES ${rows.map(() => places).join(', ')}`,
    rows.flatMap((row) => columns.map((column) => encode(row[column]))),
  );
}
