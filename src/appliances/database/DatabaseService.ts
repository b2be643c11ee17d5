import { Subject } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { databaseFile } from '@/platform/database/databaseFile';
import { queryOn, type Query } from '@/platform/database/query';
import type { Connection, DatabaseChange } from '@/platform/database/types';
import { initializeDatabase } from './initializeDatabase';

export const SQLITE_DB_NAME = 'kuv.db';

/** After a failure to open, how long the app goes on without asking again. */
const PAUSE_MS = 30_000;

const isDamage = (error: unknown) => /malformed|not a database/i.test(String(error));

/**
 * The database of this device, opened at its first query. The app can do without what it holds: a damaged one is made
 * anew, and where there is none every query fails.
 */
export class DatabaseService extends Service {
  static override readonly outlivesSession = true;
  /** Every row that was written, also by a transaction that was taken back. */
  readonly changes$ = new Subject<DatabaseChange>();
  private connection?: Connection;
  private unavailable?: { error: unknown; until: number };
  private last: Promise<unknown> = Promise.resolve();

  /** Reads rows, or writes. What was asked for first is done first. */
  readonly query = queryOn((...statement) => this.inTurn(() => this.use(({ execute }) => execute(...statement))));

  /** All or nothing. The work uses only the query that it's given: the service's own would wait for its end. */
  transaction<T>(work: (query: Query) => Promise<T>): Promise<T> {
    return this.inTurn(() =>
      this.use(async ({ execute, run }) => {
        await run('BEGIN');
        try {
          const result = await work(queryOn(execute));
          await run('COMMIT');
          return result;
        } catch (error) {
          // Some failures have taken everything back already.
          await run('ROLLBACK').catch(() => {});
          throw error;
        }
      }),
    );
  }

  /** Removes the file. The next query begins with an empty one. */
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
