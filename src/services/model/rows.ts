import type { Body, Endpoint, HttpMethod, RequestParts } from './endpoint';
import { FileUpload } from './FileUpload';

// `any`: one table holds operations with many arguments.
type Call = (...args: any[]) => unknown;
type Traits<Operation extends Call> = Partial<Endpoint<Parameters<Operation>, ReturnType<Operation>>>;

interface Row<Operation extends Call> extends Endpoint {
  request: (...args: Parameters<Operation>) => RequestParts;
  answer: (data: never) => ReturnType<Operation>;
  demo: Endpoint['demo'];
}

/** For calls whose response body isn't used, only the status. */
export type Done = Body<unknown>;

const NAME = /:([A-Za-z]\w*)/g;

/**
 * The default conversion of arguments to a request. String arguments fill the path's placeholders in order; members of
 * an object fill the remaining ones. Its other members are the query of a GET, or the body of other methods.
 */
function usualRequest(method: HttpMethod, path: string) {
  const names = Array.from(path.matchAll(NAME), ([, name = '']) => name);
  return (...args: unknown[]): RequestParts => {
    const data = args.find((arg) => typeof arg === 'object' && arg !== null);
    const texts = args.filter((arg) => arg !== data);
    const rest: Record<string, unknown> = { ...data };
    const values = names.map((name, index) => {
      if (index < texts.length) return [name, texts[index]];
      const value = rest[name];
      delete rest[name];
      return [name, value];
    });
    const content = Array.isArray(data) || data instanceof FileUpload ? data : rest;
    return {
      path: Object.fromEntries(values) as RequestParts['path'],
      ...(method === 'GET' ? { params: rest as RequestParts['params'] } : { body: content }),
    };
  };
}

const row =
  (method: HttpMethod) =>
  /** The type parameter is the signature of the client's method, with the response's body as the return type. */
  <Operation extends Call = () => Done>(path: string, ...traits: Traits<Operation>[]): Row<Operation> =>
    Object.assign({ method, path, request: usualRequest(method, path) }, ...traits);

/** A row of an endpoint table in one line: `get<(macAddress: string) => Body<Rooms>>('rooms/:macAddress', inDemo)`. */
export const get = row('GET');
export const post = row('POST');
export const put = row('PUT');
export const patch = row('PATCH');
export const remove = row('DELETE');

/** The whole record is sent as the body, also the members that fill the path. */
export const whole = { request: (record: any) => ({ path: record, body: record }) };

/** The member `data` is sent as the body, and the others fill the path. */
export const withData = { request: ({ data, ...path }: any) => ({ path, body: data }) };

/** The payload is a list of records. */
export const aList = { holds: { payload: [{}] } } as const;
/** The payload has any form. */
export const anyPayload = { holds: { payload: () => true } } as const;
/** The payload is a record, which is empty as long as there is none. */
export const aRecord = { holds: { payload: {} } } as const;
/** The payload holds a list of records under this name. */
export const listIn = <Name extends string>(name: Name) => ({
  holds: { payload: { [name]: [{}] as const } as Record<Name, readonly [{}]> },
});

/**
 * A cached response is used without a request for this many minutes. After that it's still emitted first, followed by
 * the new one.
 */
export const keptFor = (ttl = 0) => ({ store: { ttl, keepFirstInvalidated: true } });
/** The same, with the request's body as part of the cache key: it contains the query. */
export const keptByBody = (ttl = 0) => ({ store: { ...keptFor(ttl).store, byBody: true } });
/** A cached response is used for this many minutes, and never after that. */
export const freshFor = (ttl: number) => ({ store: { ttl } });
/** The cached response is emitted first, whatever its age. The request is always sent, even after an unsubscribe. */
export const storedFirst = { store: 'staleFirst' } as const;

/** In the demo the response comes from the client's demo file; if that has none for this call, it's empty. */
export const inDemo = { demo: 'delayed' } as const;
/** In the demo it completes without a value. */
export const notInDemo = { demo: 'empty' } as const;

export const withoutSession = { authenticate: false } as const;
