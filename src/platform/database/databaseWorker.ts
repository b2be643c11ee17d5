import type { Connection, DatabaseChange, SqlValue } from './types';

/** A message of the worker: a response to a request, or an event. */
interface Said {
  id?: number;
  result?: unknown;
  error?: string;
  type?: 'onDatabaseChange' | 'workerShutdown' | 'workerReady';
  data?: DatabaseChange;
}

interface Written {
  lastInsertRowId: number;
  changes: number;
  firstRowValues: SqlValue[];
}

/**
 * The bundler needs this exact expression to create a separate file for the worker. The one in the library's wrapper is
 * lost in tree shaking, so messages are exchanged with the worker directly.
 */
const workerAddress = () =>
  (require as unknown as { unstable_resolveWorker(path: string): string }).unstable_resolveWorker(
    '../../../node_modules/expo-sqlite/web/worker',
  );

/** Starts the library's worker, which runs SQLite on files of the browser. */
export function startWorker(onChange: (change: DatabaseChange) => void, worker = new Worker(workerAddress())) {
  const waiting = new Map<number | 'workerShutdown', Omit<PromiseWithResolvers<unknown>, 'promise'>>();
  let lastId = 0;
  let hasAnswered = false;
  /** Set when the worker couldn't be loaded: it will never respond. */
  let failure: Error | undefined;

  const wait = (id: number | 'workerShutdown') => {
    if (failure) return Promise.reject(failure);
    return new Promise((resolve, reject) => waiting.set(id, { resolve, reject }));
  };

  worker.onmessage = ({ data: said }: MessageEvent<Said>) => {
    hasAnswered = true;
    if (said.type === 'onDatabaseChange') return onChange(said.data!);
    const id = said.type === 'workerShutdown' ? said.type : (said.id ?? 0);
    if (said.error) waiting.get(id)?.reject(new Error(said.error));
    else waiting.get(id)?.resolve(said.result);
    waiting.delete(id);
  };
  worker.onerror = ({ message }) => {
    const error = new Error(`The database's worker failed: ${message}`);
    if (!hasAnswered) failure = error;
    for (const { reject } of waiting.values()) reject(error);
    waiting.clear();
  };

  // oxlint-disable-next-line unicorn/require-post-message-target-origin
  const post = (message: object) => worker.postMessage(message);

  const ask = <Result = void>(type: string, data: Record<string, unknown>) => {
    const id = (lastId += 1);
    post({ type, id, data: { nativeDatabaseId: 0, ...data }, isSync: false });
    return wait(id) as Promise<Result>;
  };

  const execute: Connection['execute'] = async (kind, source, values) => {
    const statement = { nativeStatementId: lastId };
    await ask('prepare', { ...statement, source });
    try {
      const { firstRowValues: first, ...written } = await ask<Written>('run', {
        ...statement,
        bindParams: values,
        bindBlobParams: {},
        shouldPassAsArray: Array.isArray(values),
      });
      if (kind !== 'READ') return written;
      if (first.length === 0) return [];
      const names = await ask<string[]>('getColumnNames', statement);
      const rows = [first, ...(await ask<SqlValue[][]>('getAll', statement))];
      return rows.map((row) => Object.fromEntries(names.map((name, index) => [name, row[index]])));
    } finally {
      await ask('finalize', statement);
    }
  };

  return {
    open: (databasePath: string) => ask('open', { databasePath, options: { enableChangeListener: true } }),
    execute,
    run: (source: string) => ask('exec', { source }),
    /** Closes the files first: files that the worker hasn't closed itself stay locked for others. */
    async end() {
      await ask('close', {}).catch(() => {});
      post({ type: 'shutdown' });
      await wait('workerShutdown').catch(() => {});
      worker.terminate();
    },
  };
}
