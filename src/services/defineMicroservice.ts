import {
  catchError,
  concatMap,
  defer,
  delay,
  EMPTY,
  from,
  ignoreElements,
  map,
  NEVER,
  of,
  shareReplay,
  tap,
  throwError,
  type Observable,
} from 'rxjs';
import { rootConfig } from '@/app/core/rootConfig';
import { CacheService, type StoredRequest } from './CacheService';
import { demandShape } from './demandShape';
import { HttpFailure, refusal, saysNo, statusOf } from './HttpFailure';
import { HttpService } from './HttpService';
import { fillPath, type Answer, type DemoAnswers, type Endpoint, type Operations } from './model/endpoint';
import { addressOf, type ServiceKey } from './model/microServices';
import { phoneCmsLocale, requestLanguage } from './requestLanguage';
import { sendInTurn } from './sendInTurn';
import { tellOutdated, unlessOutdated } from './unlessOutdated';

/** The type of a client: a method for each row of its table, which returns an observable of responses. */
export type Client<Table> = {
  [Name in keyof Table]: (
    ...args: Operations<Table>[Name]['args']
  ) => Observable<Answer<Operations<Table>[Name]['data']>>;
};

interface Microservice<Table> {
  service: ServiceKey;
  endpoints: Table;
  contentType?: string;
  /** The client's demo responses, loaded on first use. */
  demo?: (operation: string) => Promise<DemoAnswers<Table>>;
}

/** A text where a record belongs is the message of some server on the way. */
const noText = (body: unknown) => typeof body !== 'string';

/** The end of a path that names one of several. */
const OWN_ID = /(\/:\w+)?\/?(\?.*)?$/;

/** As part of an address they lead to another one, however they are encoded. */
const DOTS = new Set(['.', '..']);

type AnyDemoAnswers = Record<string, ((...args: unknown[]) => unknown) | undefined>;

export const isDemoMode = () => {
  try {
    return HttpService.getInstance().getIsDemoMode();
  } catch {
    return false;
  }
};

function send(request: StoredRequest & { ignoreCache?: boolean }, store: Endpoint['store']) {
  if (typeof store === 'string') return CacheService.getInstance().getStoredData(request, store === 'staleFirstDaily');
  if (store) return CacheService.getInstance().localCacheWithTtl({ ...request, ...store });
  const { method, baseURL, url, headers, data, params, timeout, authenticate, withApiKeyString } = request;
  return HttpService.getInstance()
    .request$(method, baseURL, url, headers, data, params, timeout, authenticate, withApiKeyString)
    .pipe(demandShape(request.holds));
}

/** Creates a client of the maker's cloud from its table. A request is only sent on subscription. */
export function defineMicroservice<Table extends Record<string, Endpoint>>(client: Microservice<Table>): Client<Table> {
  const contentType = { 'Content-Type': client.contentType ?? 'application/json' };

  const demoAnswer = (name: string, { demo, demoMs = rootConfig.demo.loadingsMs }: Endpoint, args: unknown[]) => {
    if (demo === 'empty') return EMPTY;
    if (demo === 'never') return NEVER;
    if (demo === 'emptyLater') return of(undefined).pipe(delay(demoMs), ignoreElements());
    const answers = client.demo ? from(client.demo(name) as Promise<AnyDemoAnswers>) : of<AnyDemoAnswers>({});
    const answered = answers.pipe(
      map((answer) => answer[name]?.(...args)),
      map((data = { payload: undefined }) => ({ status: 200, data })),
    );
    return demo === 'delayed' ? answered.pipe(delay(demoMs)) : answered;
  };

  const sendRequest = (row: Endpoint, args: unknown[]) => {
    const isRead = row.method === 'GET';
    const parts = row.request?.(...args) ?? {};
    const { path, search, params = null, body = null, headers, languages, ignoreCache } = parts;
    if (Object.values(path ?? {}).some((value) => DOTS.has(String(value))))
      return throwError(() => refusal('The address would be another one'));
    const lang = row.language && requestLanguage(row.language, languages);
    const place = { service: row.service ?? client.service, version: row.version };
    const request = {
      method: row.method,
      baseURL: addressOf({ ...place, cached: row.cached }),
      url:
        fillPath(row.path, { lang: row.language === 'cms' ? phoneCmsLocale() : lang, ...path }) +
        (search ? `?${search}` : ''),
      headers: { ...(!row.bare && contentType), ...(lang !== undefined && { 'Accept-Language': lang }), ...headers },
      data: body,
      params,
      timeout: row.timeout,
      authenticate: row.authenticate,
      withApiKeyString: row.apiKey,
      holds: row.holds ?? (isRead ? noText : undefined),
      ignoreCache,
    };
    // What is cached is a question, also if it's sent by POST.
    const own = isRead || row.store ? [] : row.path.replace(OWN_ID, '');
    const outdated = [row.drops ?? own].flat().map((changed) => fillPath(changed, path));
    const sending = defer(() => send(request, row.store));
    const isOrdered = row.sets ?? !['GET', 'POST'].includes(row.method);
    const answers = (isOrdered ? sendInTurn(request.baseURL + request.url.replace(/\?.*/, ''), sending) : sending).pipe(
      catchError((failure: unknown) => {
        if (row.method !== 'DELETE' || statusOf(failure) !== 404) throw failure;
        // It's gone already: deleted by another phone, or by a request whose answer was lost.
        return of({ status: 404, data: {} });
      }),
      tap({
        error(failure) {
          if (failure instanceof HttpFailure) failure.isRead = isRead;
          if (!saysNo(failure)) for (const url of outdated) CacheService.getInstance().doubt(request.baseURL, url);
        },
      }),
    );
    // Without `cached`, as changes always go to the API itself.
    if (isRead) return unlessOutdated(addressOf(place) + request.url, answers);
    const told = row.drops?.length
      ? concatMap(async (answer: Answer<unknown>) => {
          for (const url of outdated) await CacheService.getInstance().drop(request.baseURL, url);
          return answer;
        })
      : tap(() => outdated.forEach((url) => tellOutdated(request.baseURL + url)));
    // The change is sent and made also if nobody waits for the answer any more.
    return answers.pipe(told, shareReplay());
  };

  return Object.fromEntries(
    Object.entries(client.endpoints).map(([name, row]) => [
      name,
      (...args: unknown[]) =>
        defer(() => (row.demo && isDemoMode() ? demoAnswer(name, row, args) : sendRequest(row, args))),
    ]),
  ) as unknown as Client<Table>;
}
