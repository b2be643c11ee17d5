import { createAction, type Action } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import {
  catchError,
  concat,
  defer,
  distinctUntilChanged,
  EMPTY,
  map,
  merge,
  mergeMap,
  NEVER,
  Observable,
  of,
  race,
  repeat,
  startWith,
  switchAll,
  switchMap,
  take,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { BleState } from '@/screens/enrollment/radio/model/BleState';
import { hasCooled, isOld, stageOf } from '../model/cookingStage';
import { followReading } from '../model/followReading';
import type { Accessory, ProbeReading, StandAloneProbeErrors, StandAloneProbeStatus } from '../model/Probe';
import type { ProbeProgram } from '../model/ProbeProgram';
import { PROBE_SERVICE } from '../model/probeProtocol';
import { probeActions as actions, probeSelectors as selectors } from '../state/accessoriesSlice';
import { getProbeIds } from '../state/activeProbe';
import { cookingCalls, type CookingCall } from '../state/cookingCalls';
import { awaitGoal, cookingIds, endOfCooking, fileCooking, nowInSeconds } from '../state/cookings';
import { BleAccessoryService } from './BleAccessoryService';

/** Long enough to reconnect after a lost connection. */
const SILENT_AFTER_MS = 12_000;
const DISCONNECTED_AFTER_MS = 300_000;
/** The signal strength isn't known during a connection. After this many readings the connection counts as good. */
const READINGS_OF_A_GOOD_LINK = 30;
const RETRY_AFTER_MS = 1000;
const ROOM = 21;

/**
 * A reading, or the reason why there is none. Bluetooth can be used while it's searching, or while nobody needs the
 * probe.
 */
type Heard = ProbeReading | StandAloneProbeErrors | 'searching' | 'unneeded';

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

/** In the background only a cooking needs readings: each of them would wake the phone. */
const isNeeded = (id: string) =>
  new Observable<boolean>((subscriber) => {
    const { getState, subscribe } = getStore();
    const look = () => subscriber.next(appState.isActive() || !!selectors.getCookingOf(getState(), id));
    subscriber.add(appState.subscribe(look));
    subscriber.add(subscribe(look));
    look();
  }).pipe(distinctUntilChanged());

/** Emits when the app leaves the foreground, or at once if it has. */
const putAway$ = new Observable<void>((subscriber) => {
  if (!appState.isActive()) subscriber.next();
  return appState.subscribe((isActive) => isActive || subscriber.next());
}).pipe(take(1));

/** Searches for the probe, receives readings while a connection is possible, and then searches again. */
function fromProbe(id: string): Observable<Heard> {
  const radio = BleAccessoryService.getInstance();
  let known: Accessory | undefined;
  const found$ = radio.search({ uuids: [PROBE_SERVICE], options: { only: id } }).pipe(
    take(1),
    map((found) => {
      known = { ...found, rssi: undefined };
      return overLink(found).pipe(startWith<Heard>(found));
    }),
  );
  // A locked phone finds nothing, but it can wait for a probe that it knows.
  const awaited$ = putAway$.pipe(switchMap(() => (known ? of(overLink(known)) : NEVER)));
  const readings$ = race(found$, awaited$).pipe(switchAll(), repeat({ delay: RETRY_AFTER_MS }));
  const whileNeeded$ = isNeeded(id).pipe(
    switchMap((needed) => (needed ? concat(of<Heard>('searching'), readings$) : of<Heard>('unneeded'))),
  );
  return radio.adapter$.pipe(
    switchMap((adapter) => {
      if (adapter === BleState.PoweredOn) return whileNeeded$;
      return of<Heard>(`smartphoneBluetooth${adapter === BleState.Unauthorized ? 'Refused' : 'NotActivate'}`);
    }),
  );
}

/** In the demo each dish begins cold, and its temperature rises by two degrees per second. */
const fromDemo = (id: string, getState: () => AppState): Observable<Heard> =>
  timer(0, 1000).pipe(
    map(() => {
      const { stepsCooking = [], targetTemperature = 0 } = selectors.getCookingOf(getState(), id) ?? {};
      const last = (stepsCooking.length > 0 && selectors.getLastScanOf(getState(), id)?.temperature) || ROOM;
      return { temperature: Math.max(last, Math.min(last + 2, targetTemperature)), batteryLevel: 90 };
    }),
  );

/** The call has to be the first action: ending the cooking may cancel the epic. */
const endAloud = (state: AppState, id: string, about: CookingCall, status: StandAloneProbeStatus): Action[] => [
  cookingCalls({ id, about }),
  ...endOfCooking(state, id, status),
];

function* onReading(state: AppState, id: string, reading: ProbeReading): Generator<Action> {
  const before = selectors.getCookingOf(state, id);
  const armed = selectors.getProbeNotificationsOf(state, id);
  const { scan, status, cooking, call } = followReading(reading, nowInSeconds(), before, armed);
  yield actions.storeLastScan({ id, scan });
  if (status !== selectors.getProbeStatusOf(state, id)) yield actions.setProbeStatus({ id, status });
  if (cooking && cooking !== before) yield actions.editProbeCommand({ id, program: cooking });
  // Once the food has left the heat, something else may warm the probe, such as hot water.
  if (call && !(before && hasCooled(before))) {
    yield actions.setProbeNotifications({ id, ...call.flags });
    yield cookingCalls({ id, about: call.alert });
  }
  if (!cooking) return;
  const stage = stageOf(cooking);
  // "Keep measuring" may have armed it for a second piece. Off the heat nothing is awaited.
  if (stage === 'cooling' && armed?.finalTargetAlert)
    yield actions.setProbeNotifications({ id, ...armed, finalTargetAlert: false });
  if (stage === 'over') yield* fileCooking(state, id, 'NO_ACTIVITY');
  if (stage === 'nextDish') yield* endAloud(state, id, 'nextDish', 'NO_ACTIVITY');
  if (stage === 'heatedAgain') {
    const { targetTemperature, firstTargetTemperature = 0 } = cooking;
    yield* awaitGoal(id, cooking, targetTemperature, reading.temperature < firstTargetTemperature);
  }
  if (reading.fault && !hasCooled(cooking) && selectors.getLastScanOf(state, id)?.error !== reading.fault)
    yield cookingCalls({ id, about: 'unheard' });
}

const unheard = (state: AppState, id: string, error?: StandAloneProbeErrors) =>
  actions.storeLastScan({ id, scan: { ...selectors.getLastScanOf(state, id), temperature: undefined, error } });

/** Clears the message that Bluetooth can't be used. */
function onSearch(state: AppState, id: string): Action[] {
  const known = selectors.getLastScanOf(state, id);
  if (!known?.error?.startsWith('smartphoneBluetooth')) return [];
  return [actions.storeLastScan({ id, scan: { ...known, error: undefined } })];
}

/** Whether the app was closed since, for so long that the food has been eaten without it. */
const isLeftOver = (state: AppState, id: string, cooking: ProbeProgram) =>
  selectors.getLastScanOf(state, id)?.lastTimeScanned === undefined && isOld(cooking, nowInSeconds());

/** Once the food has been eaten, the probe is expected to be silent: it lies in its charger. */
function* onSilence(state: AppState, id: string, error: StandAloneProbeErrors): Generator<Action> {
  const [known, cooking] = [selectors.getLastScanOf(state, id), selectors.getCookingOf(state, id)];
  const isEaten = !!cooking && isLeftOver(state, id, cooking);
  const isExpected = isEaten || (!!cooking && hasCooled(cooking));
  const isLost = error === 'communicationLostFailure';
  yield unheard(state, id, isExpected && isLost ? undefined : error);
  const isNews = known?.temperature !== undefined || !known?.error;
  if (isNews && cooking && !isExpected) yield cookingCalls({ id, about: 'unheard' });
  if (isLost && isEaten) yield* fileCooking(state, id, 'DISCONNECTED');
}

function onDisconnection(state: AppState, id: string): Action[] {
  const cooking = selectors.getCookingOf(state, id);
  if (!cooking) return [actions.setProbeStatus({ id, status: 'DISCONNECTED' })];
  return hasCooled(cooking) || isLeftOver(state, id, cooking)
    ? fileCooking(state, id, 'DISCONNECTED')
    : endAloud(state, id, 'disconnected', 'DISCONNECTED');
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
      if (heard === 'unneeded') return of(unheard(getState(), id));
      if (typeof heard === 'string') return concat(onSilence(getState(), id, heard), disconnection$);
      return concat(onReading(getState(), id, heard), anyLoss$);
    }),
  );
}

const listenTo = createAction<string>('accessories/LISTEN_TO');

/** Connects to probes that are cooking, and to all probes while a page shows them. */
const chooseProbesEpic = defineEpic<Action>(
  'chooseProbesToListenTo',
  [actions.watchProbes, actions.setProbeStatus, actions.removePairedProbe, actions.setListenedTo],
  'latest',
  (_, state) => {
    const before = selectors.getListenedTo(state);
    const ids = [
      ...new Set([...cookingIds(state), ...(selectors.getIsWatched(state) ? getProbeIds(state) : [])]),
    ].sort();
    if (shallowEqual(ids, before)) return [];
    return [actions.setListenedTo(ids), ...ids.filter((id) => !before.includes(id)).map(listenTo)];
  },
);

/** Each probe for itself: a phone in a pocket couldn't find one again whose connection ended with that of another. */
const updateProbeDataEpic = defineEpic(
  'updateProbeDataEpic',
  listenTo,
  'sideBySide',
  ({ payload: id }, state, getState) => {
    const source = demoSlice.selectors.getIsDemoMode(state) ? fromDemo : fromProbe;
    const isLeft = whenState((now) => !selectors.getListenedTo(now).includes(id));
    return untilSessionEnds(follow(id, source(id, getState), getState).pipe(takeUntil(isLeft)));
  },
);

/** Searches anew for the probes that can't be heard. */
const retrieveUpdatedDataEpic = defineEpic('retrieveUpdatedData', actions.retrieveUpdatedData, 'latest', (_, state) => [
  actions.setListenedTo(
    selectors.getListenedTo(state).filter((id) => selectors.getLastScanOf(state, id)?.temperature !== undefined),
  ),
]);

export const readingEpics = [chooseProbesEpic, updateProbeDataEpic, retrieveUpdatedDataEpic];
