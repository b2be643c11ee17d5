import type { ServiceKey } from './microServices';
import type { ShapeOf } from './shape';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type Headers = Record<string, string>;
export type QueryParams = Record<string, string | number | boolean | null | undefined>;

/** What a call adds to its endpoint. */
export interface RequestParts {
  /** Values of the ":names" in the path. */
  path?: Record<string, string | number | boolean | undefined>;
  params?: QueryParams;
  /** A query that the caller has put together: "a=1&a=2". */
  search?: string;
  body?: unknown;
  headers?: Headers;
  /** Asks the service even when a fresh answer is stored. */
  ignoreCache?: boolean;
  /** In which languages the content exists, where the content management system is asked: codes in capitals. */
  languages?: readonly string[];
}

/** The body of an answer. The services put their result into `payload`. */
export interface Body<Payload> {
  payload: Payload;
}

export interface Answer<Data> {
  status: number;
  data: Data;
}

/**
 * One operation of a service, as a row of its client's table. The app's clients and the local cloud are both made
 * from these rows, so they hold data only.
 */
export interface Endpoint<Args extends readonly any[] = any, Data = any> {
  method: HttpMethod;
  /** Below the service's address, with ":names" for what the call fills in. */
  path: string;
  /** Other than the client's own service. */
  service?: ServiceKey;
  version?: string;
  /** Tries the cached address of the API first. */
  cached?: boolean;
  /** From the call's arguments to the request. */
  request?: (...args: Args) => RequestParts;
  /** The type of the answer's body: `as<Body<Something>>()`. */
  answer?: (data: never) => Data;
  /**
   * What callers rely on in the answer's body: `{ payload: { rooms: [{}] } }`. Any other answer is a failure, and is
   * neither stored nor served.
   */
  holds?: ShapeOf<Data>;
  /** Keeps the answer in the phone's storage; `ttl` in minutes. With `byBody` each body has an answer of its own. */
  store?: { ttl?: number; keepFirstInvalidated?: boolean; byBody?: boolean } | 'staleFirst' | 'staleFirstDaily';
  /** Milliseconds; 20000, or 10000 for a stored answer. */
  timeout?: number;
  /**
   * Names the app's language, for what the answer or a later notice says in words; 'cms' as the content management
   * system knows it; ":lang" of the path is then the one that the app began with.
   */
  language?: true | 'cms';
  /** A path of the same service, or several: the call outdates what is stored of it and below it. */
  drops?: string | readonly string[];
  /** Sends no content type of its own, as a form has to, whose type names the boundary of its parts. */
  bare?: boolean;
  /** Off for requests that go without a session. */
  authenticate?: boolean;
  /** Names the API key of a request without a session. */
  apiKey?: string;
  /**
   * In demo mode: the answer of the client's demo file after the demo delay, or at once; an end without a value, at
   * once or after the delay; neither; or, when absent, a request like any other.
   */
  demo?: 'delayed' | 'atOnce' | 'empty' | 'emptyLater' | 'never';
  /** Milliseconds, where the demo answer has a delay of its own. */
  demoMs?: number;
}

/** Gives a row the type of its answer's body. */
export const as =
  <Data>() =>
  (data: never): Data =>
    data;

/** Checks a table of endpoints and keeps the types of its rows. */
export const endpoints = <Table extends Record<string, Endpoint>>(table: Table) => table;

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

/** The path of a call: each value fills its own segment only. */
export const fillPath = (path: string, values: RequestParts['path'] = {}) =>
  path.replace(/:([A-Za-z]\w*)/g, (_, name: string) => encodeURIComponent(String(values[name] ?? '')));
