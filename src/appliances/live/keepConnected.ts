import {
  catchError,
  concat,
  defer,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  retry,
  startWith,
  switchMap,
  tap,
  throwError,
  timer,
} from 'rxjs';
import { HOUR_MS } from '@/app/core/durations';
import { logger } from '@/app/core/logger';
import { pauseAfter } from '@/app/core/pauseAfter';
import { appState } from '@/platform/app-state/appState';
import type { MqttClient } from '@/platform/mqtt/types';
import type { ConnectionEntry } from './model/ConnectionEntry';
import type { MqttMessage } from './model/MqttEvent';
import { openClient } from './openClient';

/**
 * All clients are connected (`device` is the first of them), the connection is lost (undefined), or a message was
 * received.
 */
export type LiveEvent = { device: MqttClient | undefined } | { message: MqttMessage };

const LONGEST_WAIT_MS = 15_000;
/**
 * After so many failures in a row most attempts are left out: in an outage every open app makes them, and some networks
 * block the broker for good.
 */
const MANY_FAILURES = 10;
const SELDOM_MS = 5 * 60_000;
/** A connection that has lasted this long resets the backoff. */
const STABLE_MS = 10_000;

/** The error codes with which a broker rejects a client's tokens. */
const isRefusal = (error: unknown) => [4, 5, 134, 135].includes((error as { code?: number } | null)?.code ?? 0);

interface Source {
  /** Requests the clients to open, with valid tokens; returns anything but an array on failure. */
  getEntries(): Promise<readonly ConnectionEntry[] | unknown>;
  renewTokens(): Promise<unknown>;
  /** Emits when the app or the network is back, to check the connection. */
  returned$: Observable<unknown>;
}

/** Connects all clients to the broker while it's subscribed, and reconnects whenever one is lost. */
export function keepConnected({ getEntries, renewTokens, returned$ }: Source): Observable<LiveEvent> {
  let openedAt: number | undefined;
  let failures = 0;
  let triedAt = 0;
  /** A broker that refuses new tokens, too, refuses something else. */
  let renewedAt = 0;

  const renew$ = defer(renewTokens).pipe(
    tap(() => void (renewedAt = Date.now())),
    catchError(() => of(undefined)),
  );

  const openAll = (entries: readonly ConnectionEntry[]) => {
    const clients: MqttClient[] = [];
    const check$ = returned$.pipe(map(() => undefined));
    return merge(...entries.map((entry) => openClient(entry, check$))).pipe(
      filter((event) => 'message' in event || clients.push(event.client) === entries.length),
      map((event): LiveEvent => {
        if ('message' in event) return event;
        openedAt = Date.now();
        renewedAt = 0;
        return { device: clients[0] };
      }),
    );
  };

  /** In the background it isn't tried at all: the return starts it again. */
  const entries$ = defer(() => {
    if (!appState.isActive()) return EMPTY;
    if (failures > MANY_FAILURES && Date.now() - triedAt < SELDOM_MS) return of('too early');
    triedAt = Date.now();
    return getEntries();
  });

  const attempt$ = entries$.pipe(
    mergeMap((entries) => (Array.isArray(entries) ? openAll(entries) : throwError(() => entries))),
    catchError((error: unknown) =>
      concat(
        of<LiveEvent>({ device: undefined }),
        throwError(() => error),
      ),
    ),
    retry({
      delay: (error: unknown) => {
        logger.warn('[mqtt] not connected', error);
        failures = openedAt !== undefined && Date.now() - openedAt > STABLE_MS ? 0 : failures + 1;
        openedAt = undefined;
        const wait = pauseAfter(failures, LONGEST_WAIT_MS);
        const areOld = Math.abs(Date.now() - renewedAt) > HOUR_MS;
        return (isRefusal(error) && areOld ? renew$ : of(undefined)).pipe(switchMap(() => timer(wait)));
      },
    }),
  );

  // On a return, an open connection checks itself; a pending retry starts immediately.
  return returned$.pipe(
    filter(() => openedAt === undefined),
    tap(() => (failures = 0)),
    startWith(undefined),
    switchMap(() => attempt$),
  );
}
