import type { Connection, SqlValue, SqlValues, StatementKind } from './types';

export interface WriteResult {
  /** The id of the row that an "INSERT" has added. */
  lastInsertRowId: number;
  changes: number;
}

/** An array of values, a record of named ones, or the values as separate arguments. */
type Parameters = readonly [SqlValues] | readonly SqlValue[];

/** Runs one statement. Values are bound to it, never written into it. */
export interface Query {
  <Row = Record<string, unknown>>(kind: 'READ', sql: string, ...parameters: Parameters): Promise<Row[]>;
  (kind: 'INSERT' | 'UPDATE' | 'DELETE', sql: string, ...parameters: Parameters): Promise<WriteResult>;
}

const toValues = (parameters: Parameters) => {
  const [first] = parameters;
  return (typeof first === 'object' && first !== null ? first : parameters) as SqlValues;
};

export const queryOn = (execute: Connection['execute']) =>
  ((kind: StatementKind, sql: string, ...parameters: Parameters) => execute(kind, sql, toValues(parameters))) as Query;
