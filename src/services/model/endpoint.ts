import type { ServiceKey } from './microServices';
import type { ShapeOf } from './shape';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type Headers = Record<string, string>;
export type QueryParams = Record<string, string | number | boolean | null | undefined>;

/** The parts of a request that depend on the call. */
export interface RequestParts {
  /** The values for the ":names" in the path. */
  path?: Record<string, string | number | boolean | undefined>;
  params?: QueryParams;
  /** A finished query string: "a=1&a=2". */
  search?: string;
  body?: unknown;
  headers?: Headers;
  /** Sends the request even if a fresh response is cached. */
  ignoreCache?: boolean;
  /** The languages in which the content exists, for the content management system: codes in capitals. */
  languages?: readonly string[];
}

/** The body of a response. The services return their result in `payload`. */
export interface Body<Payload> {
  payload: Payload;
}

export interface Answer<Data> {
  status: number;
  data: Data;
}

/**
 * One operation of a service, as a row of its client's table. The app's clients and the local cloud are both created
 * from these rows, so they only contain data.
 */
export interface Endpoint<Args extends readonly any[] = any, Data = any> {
  method: HttpMethod;
  /** The path below the service's URL, with ":names" as placeholders. */
  path: string;
  /** The service, if it isn't the client's own. */
  service?: ServiceKey;
  version?: string;
  /** Tries the cached API URL first. */
  cached?: boolean;
  /** Converts the call's arguments to the request. */
  request?: (...args: Args) => RequestParts;
  /** Only for the type of the response's body. */
  answer?: (data: never) => Data;
  /**
   * The shape that callers rely on in the response's body: `{ payload: { rooms: [{}] } }`. A response that
   * can't be brought into it is an error, and is neither cached nor emitted. A list that's left out is empty.
   */
  holds?: ShapeOf<Data>;
  /**
   * Caches the response on the device; `ttl` in minutes. With `byBody` the request's body is part of the cache key. If a
   * response doesn't count beside the cached one, by `replaces`, it's an error.
   */
  store?:
    | { ttl?: number; keepFirstInvalidated?: boolean; byBody?: boolean; replaces?: (data: any, cached: any) => boolean }
    | 'staleFirst'
    | 'staleFirstDaily';
  /** The timeout in milliseconds; by default 20000, or 10000 for a cached operation. */
  timeout?: number;
  /**
   * Sends the app's language, for texts in the response or in a later notice. With 'cms' it's in the format of the
   * content management system; ":lang" in the path is then fixed at the first request.
   */
  language?: true | 'cms';
  /**
   * One or several paths of the same service, whose responses become outdated, as do those of all paths below: a
   * successful call deletes the cached ones, and repeats each GET that is on its way. If it fails without a clear no, the
   * cached ones stay, but aren't fresh any more. By default a change only repeats what is on its way from its own path,
   * without an id at the end.
   */
  drops?: string | readonly string[];
  /**
   * For a POST that replaces what was set before: as each PUT, PATCH and DELETE, it waits until the service has answered
   * the former change to the same path, so that the last choice counts.
   */
  sets?: true;
  /** Names no content type: a multipart form gets the platform's, with its boundary, and any other body is JSON. */
  bare?: boolean;
  /** False sends the request without session tokens. */
  authenticate?: boolean;
  /** The client's name in the API key, for a request without session tokens. */
  apiKey?: string;
  /**
   * What happens in demo mode. 'delayed' and 'atOnce': the response comes from the client's demo file, with or without
   * the demo delay. 'empty' and 'emptyLater': completes without a value, at once or after the delay. 'never': neither
   * emits nor completes. Undefined: the request is sent as usual.
   */
  demo?: 'delayed' | 'atOnce' | 'empty' | 'emptyLater' | 'never';
  /** The delay of the demo response in milliseconds, if it isn't the default. */
  demoMs?: number;
}

/** Checks the type of a table of endpoints, and keeps the exact types of its rows. `all` are traits of every row. */
export function endpoints<Table extends Record<string, Endpoint>>(table: Table, all?: Partial<Endpoint>): Table {
  for (const row of Object.values(table)) Object.assign(row, all);
  return table;
}

type ArgsOf<Row> = Row extends { request: (...args: infer Args) => RequestParts } ? Args : [];
type DataOf<Row> = Row extends { answer: (data: never) => infer Data } ? Data : Body<unknown>;

type HasDemoAnswer<Row> = Row extends { demo: infer Demo }
  ? Demo & ('delayed' | 'atOnce') extends never
    ? false
    : true
  : false;

export type DemoAnswers<Table> = {
  [Name in keyof Table as HasDemoAnswer<Table[Name]> extends true ? Name : never]?: (
    ...args: ArgsOf<Table[Name]>
  ) => DataOf<Table[Name]> | undefined;
};

export type Operations<Table> = {
  [Name in keyof Table]: { args: ArgsOf<Table[Name]>; data: DataOf<Table[Name]> };
};

/** Fills the values into a path. They are encoded, so that none can add a segment. */
export const fillPath = (path: string, values: RequestParts['path'] = {}) =>
  path.replace(/:([A-Za-z]\w*)/g, (_, name: string) => encodeURIComponent(String(values[name] ?? '')));
