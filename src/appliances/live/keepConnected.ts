import {
  catchError,
  concat,
  defer,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  retry,
  startWith,
  switchMap,
  throwError,
  timer,
} from 'rxjs';
import { logger } from '@/app/core/logger';
import type { MqttClient } from '@/platform/mqtt/types';
import type { ConnectionEntry } from './model/ConnectionEntry';
import type { MqttMessage } from './model/MqttEvent';
import { openClient } from './openClient';

/** All clients are there (the first of them is given), or the connection is lost; or something was received. */
export type LiveEvent = { device: MqttClient | undefined } | { message: MqttMessage };

const FIRST_WAIT_MS = 500;
const LONGEST_WAIT_MS = 15_000;
/** A connection that has stood for so long was a good one. */
const STABLE_MS = 10_000;

/** The codes with which a broker refuses a client's tokens. */
const isRefusal = (error: unknown) => [4, 5, 134, 135].includes((error as { code?: number } | null)?.code ?? 0);

interface Source {
  /** The clients to open, with fresh tokens; anything but a list when that can't be told now. */
  getEntries(): Promise<readonly ConnectionEntry[] | unknown>;
  renewTokens(): Promise<unknown>;
  /** The app or the network has come back: a good moment to look after the connection. */
  returned$: Observable<unknown>;
}

/** Opens the clients of the broker and, for as long as it's subscribed to, opens them again whenever one is lost. */
export function keepConnected({ getEntries, renewTokens, returned$ }: Source): Observable<LiveEvent> {
  let openedAt: number | undefined;
  let failures = 0;

  const openAll = (entries: readonly ConnectionEntry[]) => {
    const clients: MqttClient[] = [];
    const check$ = returned$.pipe(map(() => undefined));
    return merge(...entries.map((entry) => openClient(entry, check$))).pipe(
      filter((event) => 'message' in event || clients.push(event.client) === entries.length),
      map((event): LiveEvent => {
        if ('message' in event) return event;
        openedAt = Date.now();
        return { device: clients[0] };
      }),
    );
  };

  const attempt$ = defer(getEntries).pipe(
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
        // A little chance, so that not every phone comes back to a restarted broker at once.
        const wait = Math.min(LONGEST_WAIT_MS, FIRST_WAIT_MS * 2 ** failures) * (0.5 + Math.random() / 2);
        const renewed$ = isRefusal(error) ? defer(renewTokens).pipe(catchError(() => of(undefined))) : of(undefined);
        return renewed$.pipe(switchMap(() => timer(wait)));
      },
    }),
  );

  // An open connection looks after itself on a return; one that is being waited for is tried anew at once.
  return returned$.pipe(
    filter(() => openedAt === undefined),
    startWith(undefined),
    switchMap(() => attempt$),
  );
}
