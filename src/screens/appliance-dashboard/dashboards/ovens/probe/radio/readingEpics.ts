import type { Action } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import {
  catchError,
  concat,
  defer,
  EMPTY,
  map,
  merge,
  mergeMap,
  of,
  repeat,
  startWith,
  switchMap,
  take,
  tap,
  timer,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { followReading } from '../model/followReading';
import type { Accessory, ProbeReading, StandAloneProbeErrors } from '../model/Probe';
import { PROBE_SERVICE } from '../model/probeProtocol';
import { probeActions as actions, probeSelectors as selectors } from '../state/accessoriesSlice';
import { getProbeIds } from '../state/activeProbe';
import { cookingCalls } from '../state/cookingCalls';
import { cookingIds, endOfCooking, nowInSeconds } from '../state/cookings';
import { BleAccessoryService } from './BleAccessoryService';

/** Long enough to reconnect after a lost connection. */
const SILENT_AFTER_MS = 12_000;
const DISCONNECTED_AFTER_MS = 300_000;
/** The signal strength isn't known during a connection. After this many readings the connection counts as good. */
const READINGS_OF_A_GOOD_LINK = 30;
const ROOM = 21;

/** A reading, or the reason why there is none. Bluetooth can be used while it's searching. */
type Heard = ProbeReading | StandAloneProbeErrors | 'searching';

/**
 * Reconnects after a lost connection without a new scan. In the background a phone neither scans nor runs timers, so
 * the loss is also reported immediately there.
 */
function overLink(found: Accessory): Observable<Heard> {
  let hasTold = false;
  const readings$ = BleAccessoryService.getInstance()
    .listen(found)
    .pipe(
      tap(() => (hasTold = true)),
      map((reading, count) => (count < READINGS_OF_A_GOOD_LINK ? { ...reading, rssi: found.rssi } : reading)),
      catchError((error: unknown) => {
        logger.log('[probe] the link has ended', error);
        return EMPTY;
      }),
    );
  const again = () => {
    const drop: Heard[] = appState.isActive() ? [] : ['communicationLostFailure'];
    return concat(drop, overLink({ ...found, rssi: undefined }));
  };
  return concat(
    readings$,
    defer(() => (hasTold ? again() : EMPTY)),
  );
}

/** Searches for the probe, receives readings while a connection is possible, and then searches again. */
function fromProbe(id: string): Observable<Heard> {
  const radio = BleAccessoryService.getInstance();
  const readings$ = radio.search({ uuids: [PROBE_SERVICE], options: { only: id } }).pipe(
    take(1),
    switchMap((found) => overLink(found).pipe(startWith(found))),
    repeat(),
  );
  return radio.isUsable$.pipe(
    switchMap((isUsable) =>
      isUsable ? concat(of<Heard>('searching'), readings$) : of<Heard>('smartphoneBluetoothNotActivate'),
    ),
  );
}

/** In the demo the temperature rises by two degrees per second. */
const fromDemo = (id: string, getState: () => AppState): Observable<Heard> =>
  timer(0, 1000).pipe(
    map(() => {
      const goal = selectors.getCookingOf(getState(), id)?.targetTemperature;
      const last = selectors.getLastScanOf(getState(), id)?.temperature ?? ROOM;
      return { temperature: goal ? Math.max(last, Math.min(last + 2, goal)) : ROOM, batteryLevel: 90 };
    }),
  );

function* onReading(state: AppState, id: string, reading: ProbeReading): Generator<Action> {
  const before = selectors.getCookingOf(state, id);
  const armed = selectors.getProbeNotificationsOf(state, id);
  const { scan, status, cooking, call } = followReading(reading, nowInSeconds(), before, armed);
  yield actions.storeLastScan({ id, scan });
  if (status !== selectors.getProbeStatusOf(state, id)) yield actions.setProbeStatus({ id, status });
  if (cooking && cooking !== before) yield actions.editProbeCommand({ id, program: cooking });
  if (call) yield actions.setProbeNotifications({ id, ...call.flags });
  if (call) yield cookingCalls({ id, about: call.alert });
  if (cooking && reading.fault && selectors.getLastScanOf(state, id)?.error !== reading.fault)
    yield cookingCalls({ id, about: 'unheard' });
}

/** Clears the message that Bluetooth is off. */
function onSearch(state: AppState, id: string): Action[] {
  const known = selectors.getLastScanOf(state, id);
  if (known?.error !== 'smartphoneBluetoothNotActivate') return [];
  return [actions.storeLastScan({ id, scan: { ...known, error: undefined } })];
}

function* onSilence(state: AppState, id: string, error: StandAloneProbeErrors): Generator<Action> {
  const known = selectors.getLastScanOf(state, id);
  yield actions.storeLastScan({ id, scan: { ...known, temperature: undefined, error } });
  const isNews = known?.temperature !== undefined || !known?.error;
  if (isNews && selectors.getCookingOf(state, id)) yield cookingCalls({ id, about: 'unheard' });
}

/** The alert has to be the first action: ending the cooking may cancel this epic. */
function onDisconnection(state: AppState, id: string): Action[] {
  const end = endOfCooking(state, id, 'DISCONNECTED');
  return end.length > 0
    ? [cookingCalls({ id, about: 'disconnected' }), ...end]
    : [actions.setProbeStatus({ id, status: 'DISCONNECTED' })];
}

/** Every reading resets the timeouts after which a probe counts as disconnected. */
function follow(id: string, heard$: Observable<Heard>, getState: () => AppState) {
  const after = (ms: number, act: () => Iterable<Action>) => timer(ms).pipe(mergeMap(act));
  const disconnection$ = after(DISCONNECTED_AFTER_MS, () => onDisconnection(getState(), id));
  const silence$ = after(SILENT_AFTER_MS, () => onSilence(getState(), id, 'communicationLostFailure'));
  const anyLoss$ = merge(silence$, disconnection$);
  return heard$.pipe(
    startWith(undefined),
    switchMap((heard) => {
      if (heard === undefined) return anyLoss$;
      if (heard === 'searching') return concat(onSearch(getState(), id), anyLoss$);
      if (typeof heard === 'string') return concat(onSilence(getState(), id, heard), disconnection$);
      return concat(onReading(getState(), id, heard), anyLoss$);
    }),
  );
}

/** Connects to probes that are cooking, and to all probes while a page shows them. */
const chooseProbesEpic = defineEpic<Action>(
  'chooseProbesToListenTo',
  [actions.watchProbes, actions.setProbeStatus, actions.removePairedProbe],
  'latest',
  (_, state) => {
    const ids = [
      ...new Set([...cookingIds(state), ...(selectors.getIsWatched(state) ? getProbeIds(state) : [])]),
    ].sort();
    return shallowEqual(ids, selectors.getListenedTo(state)) ? [] : [actions.setListenedTo(ids)];
  },
);

const updateProbeDataEpic = defineEpic<Action>(
  'updateProbeDataEpic',
  [actions.setListenedTo, actions.retrieveUpdatedData],
  'latest',
  (_, state, getState) => {
    const source = demoSlice.selectors.getIsDemoMode(state) ? fromDemo : fromProbe;
    const probes = selectors.getListenedTo(state).map((id) => follow(id, source(id, getState), getState));
    return untilSessionEnds(merge(...probes));
  },
);

export const readingEpics = [chooseProbesEpic, updateProbeDataEpic];
