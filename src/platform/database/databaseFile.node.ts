/*
 * Runs the app's SQL on Node's built-in SQLite, with a file in the temporary folder. Values are
 * first converted to what Node can bind, and a write reports its change before its result is
 * returned. The calls to SQLite are synchronous, and only wrapped in promises.
 */
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';
import type { DatabaseFile, SqlValue, SqlValues } from './types';

/** Where the files of this process lie, for tests that look into them. */
export const pathOf = (name: string) => join(tmpdir(), `${process.pid}-${name}`);

/**
 * Node's SQLite binds neither booleans nor undefined: true becomes 1, false 0, and undefined null.
 */
const bindable = (value: SqlValue): SQLInputValue => (typeof value === 'boolean' ? Number(value) : (value ?? null));

/**
 * The result is spread into the call: an array gives one argument for each question mark, a record
 * a single object of named values.
 */
const bound = (values: SqlValues): SQLInputValue[] =>
  Array.isArray(values)
    ? values.map(bindable)
    : [Object.fromEntries(Object.entries(values).map(([name, value]) => [name, bindable(value)])) as never];

/** The database of tests, which run in Node: the same SQL on a real file. */
export const databaseFile: DatabaseFile = {
  async open(name, onChange) {
    const database = new DatabaseSync(pathOf(name));
    return {
      async execute(kind, sql, values) {
        const statement = database.prepare(sql);
        // Copied into plain objects, since Node's rows have no prototype.
        if (kind === 'READ') return statement.all(...bound(values)).map((row) => ({ ...row }));
        const { lastInsertRowid, changes } = statement.run(...bound(values));
        // The table's name is taken from the SQL text: "INSERT INTO wines ..." gives "wines". The
        // keywords must be in capitals.
        const [, tableName = ''] = /(?:INTO|UPDATE|FROM) (\w+)/.exec(sql) ?? [];
        onChange({ tableName, rowId: Number(lastInsertRowid) });
        return { lastInsertRowId: Number(lastInsertRowid), changes: Number(changes) };
      },
      run: async (statements) => database.exec(statements),
      close: async () => database.close(),
    };
  },
  async remove(name) {
    // With "force" a missing file is no error, so removing twice is fine.
    for (const suffix of ['', '-journal']) rmSync(pathOf(name) + suffix, { force: true });
  },
};
