import { Subject } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { databaseFile } from '@/platform/database/databaseFile';
import { queryOn, type Query } from '@/platform/database/query';
import type { Connection, DatabaseChange } from '@/platform/database/types';
import { initializeDatabase } from './initializeDatabase';

export const SQLITE_DB_NAME = 'kuv.db';

/** After a failure to open the database, no new attempt is made for this time. */
const PAUSE_MS = 30_000;

const isDamage = (error: unknown) => /malformed|not a database/i.test(String(error));

/**
 * The SQL database of the device, opened by the first query. It only contains data that the app can load again: a
 * damaged file is recreated, and where no database is available every query rejects.
 */
export class DatabaseService extends Service {
  static override readonly outlivesSession = true;
  /** Emits every written row, also those of transactions that are rolled back. */
  readonly changes$ = new Subject<DatabaseChange>();
  private connection?: Connection;
  private unavailable?: { error: unknown; until: number };
  private last: Promise<unknown> = Promise.resolve();

  /** Runs a statement. Queries are queued and run in order. */
  readonly query = queryOn((...statement) => this.inTurn(() => this.use(({ execute }) => execute(...statement))));

  /**
   * Runs a transaction. Only use the query that is passed to `work`: the service's own queries wait until the
   * transaction has ended, which would be a deadlock.
   */
  transaction<T>(work: (query: Query) => Promise<T>): Promise<T> {
    return this.inTurn(() =>
      this.use(async ({ execute, run }) => {
        await run('BEGIN');
        try {
          const result = await work(queryOn(execute));
          await run('COMMIT');
          return result;
        } catch (error) {
          // Some errors have already rolled back the transaction.
          await run('ROLLBACK').catch(() => {});
          throw error;
        }
      }),
    );
  }

  /** Deletes the file. The next query creates an empty one. */
  forget(): Promise<void> {
    return this.inTurn(() => this.remove());
  }

  protected override onDestroy() {
    void this.close();
  }

  private inTurn<T>(work: () => Promise<T>): Promise<T> {
    const result = this.last.then(work);
    this.last = result.catch(() => {});
    return result;
  }

  private async use<T>(work: (connection: Connection) => Promise<T>): Promise<T> {
    try {
      return await work(await this.open());
    } catch (error) {
      if (!isDamage(error)) throw error;
      logger.error('[database] damaged, and made anew', error);
      await this.remove();
      return work(await this.open());
    }
  }

  private async open(): Promise<Connection> {
    if (this.connection) return this.connection;
    if (this.unavailable && Date.now() < this.unavailable.until) throw this.unavailable.error;
    try {
      const connection = await databaseFile.open(SQLITE_DB_NAME, (change) => this.changes$.next(change));
      this.connection = connection;
      await initializeDatabase(connection);
      this.unavailable = undefined;
      return connection;
    } catch (error) {
      await this.close();
      if (!isDamage(error)) {
        logger.warn('[database] not available', error);
        this.unavailable = { error, until: Date.now() + PAUSE_MS };
      }
      throw error;
    }
  }

  private async close() {
    const { connection } = this;
    this.connection = undefined;
    await connection?.close().catch((error: unknown) => logger.warn('[database] not closed', error));
  }

  private async remove() {
    await this.close();
    await databaseFile.remove(SQLITE_DB_NAME);
    this.unavailable = undefined;
  }
}
