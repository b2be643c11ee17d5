import { defer, from, switchMap, type Observable } from 'rxjs';

type Method = (...args: unknown[]) => Observable<unknown>;

/** A client whose code is loaded by its first call. */
export function lazyClient<Client extends object>(load: () => Promise<Client>): Client {
  let loading: Promise<Client> | undefined;
  const loaded = () =>
    (loading ??= load().catch((error: unknown) => {
      // The code may fail to load without a connection: the next call tries again.
      loading = undefined;
      throw error;
    }));
  return new Proxy({} as Client, {
    get:
      (_, name) =>
      (...args: unknown[]) =>
        defer(() => from(loaded())).pipe(switchMap((client) => (client[name as keyof Client] as Method)(...args))),
  });
}
