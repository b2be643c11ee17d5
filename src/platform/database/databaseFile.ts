/*
 * Opens, queries and deletes databases through expo-sqlite. The library is only imported when a
 * database is opened or removed, not when this module loads.
 */
import type { SQLiteBindParams } from 'expo-sqlite';
import type { DatabaseFile } from './types';

export const databaseFile: DatabaseFile = {
  async open(name, onChange) {
    const { openDatabaseAsync, addDatabaseChangeListener } = await import('expo-sqlite');
    // Without this option the library sends no change events, and onChange would stay silent.
    const database = await openDatabaseAsync(name, { enableChangeListener: true });
    const listener = addDatabaseChangeListener(({ tableName, rowId }) => onChange({ tableName, rowId }));
    return {
      execute(kind, sql, values) {
        const bound = values as SQLiteBindParams;
        return kind === 'READ' ? database.getAllAsync(sql, bound) : database.runAsync(sql, bound);
      },
      run: (statements) => database.execAsync(statements),
      close() {
        // Removed before closing, so the subscription ends even if closing fails.
        listener.remove();
        return database.closeAsync();
      },
    };
  },
  async remove(name) {
    const { deleteDatabaseAsync } = await import('expo-sqlite');
    await deleteDatabaseAsync(name).catch((error: unknown) => {
      // A missing database is what the caller wants, so only other errors are passed on.
      if (!/not found/.test(String(error))) throw error;
    });
  },
};
