/*
 * Runs the app's SQL on a database in memory. Preparing only stores the SQL in the statement;
 * `runAsync` compiles and executes it and keeps columns and rows, so it has to come before the
 * methods that read them.
 */
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';

class NativeDatabase {
  readonly database = new DatabaseSync(':memory:');

  async initAsync() {}
  async closeAsync() {}
  async execAsync(sql: string) {
    this.database.exec(sql);
  }
  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.sql = sql;
  }
}

class NativeStatement {
  sql = '';
  private columns: string[] = [];
  private rows: unknown[][] = [];

  async runAsync({ database }: NativeDatabase, values: Record<string, SQLInputValue>, _: unknown, isList: boolean) {
    const statement = database.prepare(this.sql);
    // A list may come as an object with indices as keys: { 0: 'a', 1: 'b' } is bound as 'a', 'b'.
    const [named, listed] = isList ? [{}, Object.values(values)] : [values, []];
    this.columns = statement.columns().map(({ name }) => name);
    // Only a statement that returns rows has columns; others report their changes instead.
    if (this.columns.length > 0) {
      this.rows = statement.all(named, ...listed).map(Object.values);
      return { firstRowValues: this.rows[0] ?? [] };
    }
    const { changes, lastInsertRowid } = statement.run(named, ...listed);
    return { changes, lastInsertRowId: lastInsertRowid, firstRowValues: [] };
  }
  async getAllAsync() {
    // `runAsync` has already handed out the first row: of three, two are left here.
    return this.rows.slice(1);
  }
  async getColumnNamesAsync() {
    return this.columns;
  }
  async finalizeAsync() {}
}

/** A replacement of Expo's SQLite module that uses Node's. A database is deleted when it's closed. */
export const sqliteModule = { NativeDatabase, NativeStatement, defaultDatabaseDirectory: '/db' };
