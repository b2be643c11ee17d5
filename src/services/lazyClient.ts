import { defer, from, switchMap, type Observable } from 'rxjs';

type Method = (...args: unknown[]) => Observable<unknown>;

/** A client whose table is loaded at its first call. */
export function lazyClient<Client extends object>(load: () => Promise<Client>): Client {
  let loading: Promise<Client> | undefined;
  return new Proxy({} as Client, {
    get: (_, name) =>
      (...args: unknown[]) =>
        defer(() => from((loading ??= load()))).pipe(
          switchMap((client) => (client[name as keyof Client] as Method)(...args)),
        ),
  });
}
