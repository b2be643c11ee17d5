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

/** The answer of a call of which only the success counts. */
export type Done = Body<unknown>;

const NAME = /:([A-Za-z]\w*)/g;

/**
 * Texts among the arguments fill the names of the path, in their order; members of a record fill the names that are
 * left. What else the record holds is the query of a GET and the body of others.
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
  /** Its type is the call as the client offers it, with the body of the answer as its result. */
  <Operation extends Call = () => Done>(path: string, ...traits: Traits<Operation>[]): Row<Operation> =>
    Object.assign({ method, path, request: usualRequest(method, path) }, ...traits);

/** A row of an endpoint table in one line: `get<(macAddress: string) => Body<Rooms>>('rooms/:macAddress', inDemo)`. */
export const get = row('GET');
export const post = row('POST');
export const put = row('PUT');
export const patch = row('PATCH');
export const remove = row('DELETE');

/** The payload is a list of records. */
export const aList = { holds: { payload: [{}] } } as const;
/** The payload holds a list of records under this name. */
export const listIn = <Name extends string>(name: Name) => ({
  holds: { payload: { [name]: [{}] as const } as Record<Name, readonly [{}]> },
});

/** A stored answer serves alone for so many minutes. Later it still comes first, and the new one follows. */
export const keptFor = (ttl = 0) => ({ store: { ttl, keepFirstInvalidated: true } });
/** The same where the question stands in the body: the answer to another one must not come first. */
export const keptByBody = (ttl = 0) => ({ store: { ...keptFor(ttl).store, byBody: true } });
/** A stored answer serves for so many minutes and not longer. */
export const freshFor = (ttl: number) => ({ store: { ttl } });
/** The stored answer comes first, whatever its age. The request is sent even if nobody waits for its answer. */
export const storedFirst = { store: 'staleFirst' } as const;

/** In the demo the client's demo file answers; with nothing in it for this call, the answer is blank. */
export const inDemo = { demo: 'delayed' } as const;
/** In the demo nothing comes. */
export const notInDemo = { demo: 'empty' } as const;

export const withoutSession = { authenticate: false } as const;
