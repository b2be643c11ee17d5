export type StatementKind = 'INSERT' | 'UPDATE' | 'DELETE' | 'READ';
export type SqlValue = string | number | boolean | null | undefined;
/** Values in the order of the question marks, or by name: "$macAddress". */
export type SqlValues = readonly SqlValue[] | Readonly<Record<string, SqlValue>>;

/** A row that was added, changed or removed. */
export interface DatabaseChange {
  tableName: string;
  rowId: number;
}

export interface Connection {
  /** Runs one statement with bound values. Resolves with the rows for "READ", otherwise with a `WriteResult`. */
  execute(kind: StatementKind, sql: string, values: SqlValues): Promise<unknown>;
  /** Runs statements without values. */
  run(statements: string): Promise<void>;
  close(): Promise<void>;
}

/** An SQL database in a file of the device. */
export interface DatabaseFile {
  /** Rejects where the device has no storage for it, and while another tab of the browser holds it. */
  open(name: string, onChange: (change: DatabaseChange) => void): Promise<Connection>;
  /** Deletes the closed file; does nothing when there is none. */
  remove(name: string): Promise<void>;
}
