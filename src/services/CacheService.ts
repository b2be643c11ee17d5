import { formatISO } from 'date-fns/formatISO';
import { Observable, shareReplay } from 'rxjs';
import { DAY_MS } from '@/app/core/durations';
import { jsonWithoutHealthData } from '@/app/core/healthData';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { EXPENDABLE } from '@/platform/storage/expendable';
import { storage } from '@/platform/storage/storage';
import { demandShape } from './demandShape';
import type { Exchange } from './exchange';
import { HttpService } from './HttpService';
import type { Answer, QueryParams } from './model/endpoint';
import { readBody } from './model/readBody';
import { something, type Shape } from './model/shape';
import { isWithin, tellOutdated } from './unlessOutdated';

export interface StoredRequest extends Omit<Exchange, 'timeout'> {
  timeout?: number;
  authenticate?: boolean;
  withApiKeyString?: string;
  /** The shape of the response that the caller relies on. */
  holds?: Shape;
}

interface CachedRead extends StoredRequest {
  /** The number of minutes for which a cached response is used without a new request. */
  ttl?: number;
  keepFirstInvalidated?: boolean;
  byBody?: boolean;
  ignoreCache?: boolean;
  debug?: boolean;
  /** Whether a response counts beside the cached one. */
  replaces?: (data: unknown, cached: unknown) => boolean;
}

interface Entry {
  data: { payload?: unknown };
  lastTimestamp?: string;
}

type Emitted = Pick<Answer<unknown>, 'data'>;

/**
 * The prefix of the cache's keys in the storage: it's used to clear the cache, at sign-out or when the storage is full.
 */
const PREFIX = EXPENDABLE;
const DAILY = '_CACHE_24H';
const KEPT_MS = 30 * DAY_MS;
/** How long a service may still be busy with a change whose answer was lost. */
const BUSY_MS = 60_000;

/** The key without its dates, which figures of different days have in common. */
const undated = (key: string) => key.replace(/\d{4}-\d\d-\d\d/g, '');

const withoutSlash = (text: string) => text.replace(/\/$/, '');

/** The cache key of a request: base URL, path, and the parameters sorted by name. */
export function entryKey(baseURL: string, url: string, params?: QueryParams | null): string {
  const sorted = Object.entries(params ?? {})
    .map(([name, value]) => [name, String(value ?? '')])
    .sort(([a = ''], [b = '']) => (a < b ? -1 : 1));
  return `${PREFIX}${withoutSlash(baseURL)}/${withoutSlash(url)}?${new URLSearchParams(sorted).toString()}`;
}

/** What the keys of a path and of all paths below it begin with. */
const placeOf = (baseURL: string, url: string) => entryKey(baseURL, url).slice(0, -1);

const hasMembers = (value: unknown) => typeof value === 'object' && value !== null && Object.keys(value).length > 0;

function isUsable(data: Entry['data'] | undefined): boolean {
  const payload = data?.payload;
  if (payload == null || payload === false || payload === 0 || payload === '') return hasMembers(data);
  return typeof payload === 'string' || hasMembers(payload);
}

/** Whatever shape the caller requires, an empty response must not replace a good one. */
const readFull: typeof readBody = (body, shape) => {
  const read = readBody(body, shape);
  return something(read && read[0]) && read;
};

/**
 * An entry that can't be read, or has another shape, is ignored; the new response then replaces it. Android reads back
 * nothing above some 2 MB, although it stores it.
 */
async function readEntry(key: string, { holds }: Pick<StoredRequest, 'holds'> = {}): Promise<Entry | undefined> {
  try {
    const entry = JSON.parse((await storage.getItem(key)) ?? 'null') as Entry | null;
    const body = entry && readFull(entry.data, holds);
    return body ? { ...entry, data: body[0] as Entry['data'] } : undefined;
  } catch {
    return undefined;
  }
}

async function removeWhere(isMeant: (key: string) => boolean) {
  const keys = await storage.getAllKeys();
  await Promise.all(keys.filter(isMeant).map((key) => storage.removeItem(key)));
}

const sameData = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Caches responses on the device, so that screens have data at once and fresh data isn't requested again. */
export class CacheService extends Service {
  static override readonly outlivesSession = true;
  /** Incremented when entries are deleted. A response that was requested before that isn't stored any more. */
  private generation = 0;
  /** Until when a change may still be made of which nobody knows the outcome, by the place that it changes. */
  private readonly doubts = new Map<string, number>();
  /** When old figures were last deleted, by their undated key. */
  private readonly tidied = new Map<string, number>();

  /**
   * Emits only the cached response while it's fresh. Otherwise it sends the request; with `keepFirstInvalidated` the
   * stale response is emitted first, and the new one only if it differs.
   */
  localCacheWithTtl(read: CachedRead): Observable<Answer<unknown>> {
    return this.stream(async (emit) => {
      const started = new Date();
      const question = read.byBody ? { ...read.params, body: JSON.stringify(read.data) } : read.params;
      const key = entryKey(read.baseURL, read.url, question);
      if (read.debug) logger.log('request cache for', read.baseURL, read.url);
      const entry = await readEntry(key, read);
      const age = started.getTime() - Date.parse(entry?.lastTimestamp ?? '');
      // Below 0, the clock was ahead when the response was stored.
      const isFresh = age >= 0 && age < (read.ttl ?? 0) * 60_000 && !this.isDoubted(key, started.getTime() - age);
      if (entry && isFresh && isUsable(entry.data) && !read.ignoreCache) {
        if (read.debug) logger.log('retrieved from cache', read.baseURL, read.url);
        return emit(entry);
      }
      const stale = read.keepFirstInvalidated ? entry : undefined;
      if (stale) emit(stale);
      const readNew: typeof readBody = (body, shape) => {
        const found = readFull(body, shape);
        return found && entry && read.replaces?.(found[0], entry.data) === false ? false : found;
      };
      const answer = await this.ask(read, key, (data) => ({ data, lastTimestamp: formatISO(started) }), readNew);
      if (!stale || !sameData(stale.data, answer.data)) emit(answer);
      if (!entry) this.removeOld(key).catch((error: unknown) => logger.warn('Old answers were not deleted', error));
    });
  }

  /**
   * Emits the cached response first, whatever its age, and then the new one if it differs. The request is always sent,
   * and only once for several subscribers.
   */
  getStoredData(request: StoredRequest, oncePerDay = false): Observable<Answer<unknown>> {
    const work = this.stream(async (emit) => {
      const key = entryKey(request.baseURL, request.url, request.params);
      const entry = await readEntry(key, request);
      if (entry) emit(entry);
      if (entry && oncePerDay && !(await this.mayRefreshToday(key))) return;
      const answer = await this.ask(request, key, ({ payload }) => ({ data: { payload } }));
      if (!entry || !sameData(entry.data?.payload, answer.data?.payload)) emit(answer);
    });
    return work.pipe(shareReplay({ bufferSize: 1, refCount: false }));
  }

  /**
   * Deletes the cached responses of a path and of all paths below it, for all parameters. Those on their way are
   * requested again.
   */
  async drop(baseURL: string, url: string): Promise<void> {
    this.generation += 1;
    const place = placeOf(baseURL, url);
    try {
      await removeWhere((key) => isWithin(key, place));
      tellOutdated(baseURL + url);
    } catch (error) {
      // The change has been made all the same.
      logger.warn('Outdated answers were not deleted', error);
      this.doubt(baseURL, url);
    }
  }

  /**
   * For a change that may have been made, or may still be. So the cached responses aren't fresh any more, but they stay,
   * as there may be no network.
   */
  doubt(baseURL: string, url: string) {
    this.doubts.set(placeOf(baseURL, url), Date.now() + BUSY_MS);
    tellOutdated(baseURL + url);
  }

  /** Deletes all cached responses at sign-out, so that the next person doesn't see them. */
  async clear(): Promise<void> {
    this.generation += 1;
    await removeWhere((key) => key.startsWith(PREFIX));
  }

  private isDoubted = (key: string, storedAt: number) =>
    [...this.doubts].some(([place, until]) => isWithin(key, place) && storedAt < until);

  private stream(work: (emit: (answer: Emitted) => void) => Promise<void>): Observable<Answer<unknown>> {
    return new Observable((subscriber) => {
      work(({ data }) => subscriber.next({ status: 200, data })).then(
        () => subscriber.complete(),
        (error: unknown) => subscriber.error(error),
      );
    });
  }

  private ask(request: StoredRequest, key: string, toEntry: (data: Entry['data']) => Entry, readNew = readFull) {
    const { method, baseURL, url, headers, data, params, timeout = 10_000, authenticate, withApiKeyString } = request;
    const { generation } = this;
    return new Promise<Answer<Entry['data']>>((resolve, reject) => {
      HttpService.getInstance()
        .request$(method, baseURL, url, headers, data, params, timeout, authenticate, withApiKeyString)
        .pipe(demandShape(request.holds, readNew))
        .subscribe({
          next: (answer) => {
            const typed = answer as Answer<Entry['data']>;
            if (generation === this.generation && something(typed.data))
              storage
                .setItem(key, jsonWithoutHealthData(toEntry(typed.data)))
                .catch((error: unknown) => logger.warn('An answer was not stored', error));
            resolve(typed);
          },
          error: reject,
        });
    });
  }

  /**
   * When figures of another day have been added, deletes those that haven't been requested for a month: nothing would
   * ever replace them. Other entries stay, such as the programs of an appliance that is rarely opened.
   */
  private async removeOld(added: string) {
    const figures = undated(added);
    if (figures === added || Date.now() - (this.tidied.get(figures) ?? 0) < DAY_MS) return;
    this.tidied.set(figures, Date.now());
    for (const key of await storage.getAllKeys()) {
      const entry = undated(key) === figures ? await readEntry(key) : undefined;
      if (Date.parse(entry?.lastTimestamp ?? '') < Date.now() - KEPT_MS) await storage.removeItem(key);
    }
  }

  private async mayRefreshToday(key: string): Promise<boolean> {
    const last = await storage.getItem(key + DAILY).catch(() => null);
    if (last && Date.now() <= Date.parse(last) + DAY_MS) return false;
    await storage.setItem(key + DAILY, formatISO(new Date())).catch(() => undefined);
    return true;
  }
}
