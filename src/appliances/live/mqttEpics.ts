import type { Action } from '@reduxjs/toolkit';
import {
  concat,
  connect,
  filter,
  finalize,
  from,
  interval,
  map,
  merge,
  mergeMap,
  of,
  retry,
  switchMap,
  takeUntil,
  timer,
  type Observable,
} from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { HOUR_MS } from '@/app/core/durations';
import { pauseAfter } from '@/app/core/pauseAfter';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { appState } from '@/platform/app-state/appState';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { storeList } from '../storeList';
import { answerMessages } from './answerMessages';
import type { LiveEvent } from './keepConnected';
import { MqttService } from './MqttService';
import { offline$, returned$ } from './returned';
import { liveSlice } from './state/liveSlice';
import { mqttInit } from './state/mqttSlice';

const { setLive, setStale, readAgain, readPlansAgain, missPlans } = liveSlice.actions;

/** The list may be long, and some networks block the broker for good. */
const SELDOM_MS = 60_000;
const EFFECT_MS = 2 * 60_000;

/** While a request is being repeated, another one would only begin its pauses again. */
let isReading = false;

/**
 * Commands still work without MQTT, and the person has to see their effect, even if the phone wrongly says that it's
 * offline.
 */
const isReadingDue = (state: AppState) =>
  !isReading &&
  (Date.now() - appliancesSlice.selectors.getLastCommandTime(state) < EFFECT_MS ||
    (!utilsSlice.selectors.getIsOffline(state) && Date.now() - liveSlice.selectors.getReadAt(state) > SELDOM_MS));

/**
 * Changes from before the connection was made were missed, so the state is requested again once it's there. While
 * disconnected it's also requested on some of the attempts.
 */
function connectionActions({ device }: { device?: unknown }, state: AppState): Action[] {
  const isFirstOnItsWay =
    !appliancesSlice.selectors.isListLoaded(state) && loadersSlice.selectors.getLoader(state, 'retrieveAppliances');
  const reading = isFirstOnItsWay ? [] : [readAgain()];
  if (device) return reading;
  return [setStale(Date.now()), ...(appState.isActive() && isReadingDue(state) ? reading : [])];
}

const fromDemo = (getState: () => AppState): Observable<Action> =>
  from(import('../demo/DemoProgramsService')).pipe(
    switchMap(({ DemoProgramsService }) => answerMessages(DemoProgramsService.getInstance().mqttMessage$, getState)),
  );

const fromBroker = (events: Observable<LiveEvent>, getState: () => AppState) =>
  merge(
    answerMessages(events.pipe(mergeMap((event) => ('message' in event ? [event.message] : []))), getState),
    events.pipe(mergeMap((event) => ('device' in event ? connectionActions(event, getState()) : []))),
  );

const fromCloud = (getState: () => AppState): Observable<Action> =>
  merge(
    MqttService.getInstance()
      .connect()
      .pipe(connect((events) => fromBroker(events, getState))),
    // Whatever was being read just then is lost, too.
    offline$.pipe(mergeMap(() => [setStale(Date.now()), missPlans()])),
    returned$.pipe(
      mergeMap((leftAt) => [...(leftAt === undefined ? [] : [setStale(leftAt), missPlans()]), readAgain()]),
    ),
    // Also for a tablet on the wall: other phones change the plans as well.
    interval(HOUR_MS).pipe(
      filter(() => appState.isActive() && liveSlice.selectors.isLive(getState())),
      map(() => readPlansAgain()),
    ),
  );

export const mqttEpics = [
  defineEpic('startLive', sessionSlice.actions.homeShown, 'latest', () => [mqttInit()]),

  defineEpic('mqttInitEpic', mqttInit, 'latest', (_, state, getState) =>
    untilSessionEnds(
      demoSlice.selectors.getIsDemoMode(state) ? concat(of(setLive()), fromDemo(getState)) : fromCloud(getState),
    ),
  ),

  /**
   * In the background and repeated until it succeeds: the person hasn't requested it, so no error is shown. Without a
   * network it ends, as the response would make old values look live. The return of the network starts it again.
   */
  defineEpic('readAgain', readAgain, 'latest', (_, _state, getState) => {
    isReading = true;
    return untilSessionEnds(
      unlessChanged(httpClients.appliancesMicroService.appliancesList()).pipe(
        retry({ delay: (_error, count) => timer(pauseAfter(count, SELDOM_MS)) }),
        mergeMap(({ data }) => storeList(data.payload.appliances, getState())),
        takeUntil(offline$),
        finalize(() => void (isReading = false)),
      ),
    );
  }),

  /**
   * Whoever has asked for the list: the first one after an absence ends it. Where a network blocks the broker, the list
   * comes each minute, and twice when the broker is back late, but the plans, which are many requests, only now and then.
   */
  defineEpic('listIsLive', appliancesSlice.actions.storeAppliances, 'latest', (_, state) => [
    ...(liveSlice.selectors.getStaleSince(state) !== null && liveSlice.selectors.arePlansOld(state)
      ? [readPlansAgain()]
      : []),
    ...(MqttService.getInstance().device ? [setLive()] : []),
  ]),
];
