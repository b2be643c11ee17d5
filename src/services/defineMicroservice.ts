import { defer, delay, EMPTY, from, map, of, type Observable } from 'rxjs';
import { rootConfig } from '@/app/core/rootConfig';
import { CacheService } from './CacheService';
import { HttpService } from './HttpService';
import { fillPath, type Answer, type DemoAnswers, type Endpoint, type Operations } from './model/endpoint';
import { addressOf, type ServiceKey } from './model/microServices';

/** A client as its callers see it: a method for each row, returning a stream of answers. */
export type Client<Table> = {
  [Name in keyof Table]: (
    ...args: Operations<Table>[Name]['args']
  ) => Observable<Answer<Operations<Table>[Name]['data']>>;
};

interface Microservice<Table> {
  service: ServiceKey;
  endpoints: Table;
  contentType?: string;
  /** The client's demo file. It's loaded when the first demo answer is asked for. */
  demo?: () => Promise<DemoAnswers<Table>>;
}

type AnyDemoAnswers = Record<string, ((...args: unknown[]) => unknown) | undefined>;

const isDemoMode = () => {
  try {
    return HttpService.getInstance().getIsDemoMode();
  } catch {
    return false;
  }
};

const languageHeader = () => ({ 'Accept-Language': HttpService.getInstance().getLocalLanguage() });

/** Makes a client of the maker's cloud from its table. Nothing runs until a stream is subscribed. */
export function defineMicroservice<Table extends Record<string, Endpoint>>(client: Microservice<Table>): Client<Table> {
  const headers = { 'Content-Type': client.contentType ?? 'application/json' };

  const demoAnswer = (name: string, demo: Endpoint['demo'], args: unknown[]) => {
    if (demo === 'empty') return EMPTY;
    const answers = client.demo ? from(client.demo() as Promise<AnyDemoAnswers>) : of<AnyDemoAnswers>({});
    const answered = answers.pipe(
      map((answer) => ({ status: 200, data: answer[name]?.(...args) ?? { payload: undefined } })),
    );
    return demo === 'delayed' ? answered.pipe(delay(rootConfig.demo.loadingsMs)) : answered;
  };

  const sendRequest = (row: Endpoint, args: unknown[]) => {
    const { path, params = null, body = null, headers: own } = row.request?.(...args) ?? {};
    const request = {
      method: row.method,
      baseURL: addressOf({ service: row.service ?? client.service, version: row.version, cached: row.cached }),
      url: fillPath(row.path, path),
      headers: { ...headers, ...(row.language && languageHeader()), ...own },
      data: body,
      params,
      timeout: row.timeout,
      authenticate: row.authenticate,
      withApiKeyString: row.apiKey,
    };
    if (typeof row.store === 'string') {
      return CacheService.getInstance().getStoredData(request, row.store === 'staleFirstDaily');
    }
    if (row.store) return CacheService.getInstance().localCacheWithTtl({ ...request, ...row.store });
    return HttpService.getInstance().request$(
      request.method,
      request.baseURL,
      request.url,
      request.headers,
      request.data,
      request.params,
      request.timeout,
      request.authenticate,
      request.withApiKeyString,
    );
  };

  return Object.fromEntries(
    Object.entries(client.endpoints).map(([name, row]) => [
      name,
      (...args: unknown[]) =>
        defer(() => (row.demo && isDemoMode() ? demoAnswer(name, row.demo, args) : sendRequest(row, args))),
    ]),
  ) as unknown as Client<Table>;
}
