import type { Query } from '@/platform/database/query';
import type { SqlValue } from '@/platform/database/types';
import { DatabaseService } from './DatabaseService';

/** The query to use outside transactions. */
export const ownQuery = (): Query => DatabaseService.getInstance().query;

/** Objects and arrays are stored as JSON. */
const encode = (value: unknown) =>
  (typeof value === 'object' && value !== null ? JSON.stringify(value) : value) as SqlValue;

/** Parses the JSON in these columns of a row. */
export const decode = <Row extends object>(row: Row, columns: readonly (keyof Row)[]): Row => ({
  ...row,
  ...Object.fromEntries(
    columns.flatMap((column) => (typeof row[column] === 'string' ? [[column, JSON.parse(row[column])]] : [])),
  ),
});

/** Inserts all rows with one statement. The table and column names aren't escaped: they must be constants. */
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
