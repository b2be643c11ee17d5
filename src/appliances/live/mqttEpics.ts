import type { Action } from '@reduxjs/toolkit';
import { concat, from, map, merge, mergeMap, of, retry, switchMap, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { appState } from '@/platform/app-state/appState';
import { httpClients } from '@/services/httpClients';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { storeList } from '../storeList';
import { eventActions } from './eventActions';
import type { LiveEvent } from './keepConnected';
import { mapMqttMessageToEvent } from './model/mapMqttMessageToEvent';
import type { DemoMessage, MqttMessage } from './model/MqttEvent';
import { MqttService } from './MqttService';
import { offline$, returned$ } from './returned';
import { liveSlice } from './state/liveSlice';
import { mqttInit } from './state/mqttSlice';

const { setLive, readAgain } = liveSlice.actions;
const LONGEST_WAIT_MS = 15_000;

/** A message that can't be made sense of is dropped, and the next one counts again. */
function answer(message: MqttMessage | DemoMessage, state: AppState): Action[] {
  try {
    const event = mapMqttMessageToEvent(message);
    return event ? eventActions(event, state) : [];
  } catch (error) {
    logger.warn('[mqtt] a message was dropped', error);
    return [];
  }
}

/**
 * What changed before the connection stood was told to nobody, so the state is read again over it. Without a connection
 * each attempt at one reads it too: commands get through all the same, and the person waits for what they do.
 */
function connectionActions({ device }: { device?: unknown }, state: AppState): Action[] {
  const isFirstOnItsWay =
    !appliancesSlice.selectors.isListLoaded(state) && loadersSlice.selectors.getLoader(state, 'retrieveAppliances');
  const reading = isFirstOnItsWay ? [] : [readAgain()];
  if (device) return reading;
  return [setLive(false), ...(appState.isActive() ? reading : [])];
}

const fromDemo = (getState: () => AppState): Observable<Action> =>
  from(import('../demo/DemoProgramsService')).pipe(
    switchMap(({ DemoProgramsService }) => DemoProgramsService.getInstance().mqttMessage$),
    mergeMap((message) => answer(message, getState())),
  );

const fromCloud = (getState: () => AppState): Observable<Action> =>
  merge(
    MqttService.getInstance()
      .connect()
      .pipe(
        mergeMap((event: LiveEvent) =>
          'message' in event ? answer(event.message, getState()) : connectionActions(event, getState()),
        ),
      ),
    offline$.pipe(map(() => setLive(false))),
    returned$.pipe(mergeMap((wasLong) => (wasLong ? [setLive(false), readAgain()] : [readAgain()]))),
  );

export const mqttEpics = [
  defineEpic('startLive', sessionSlice.actions.homeShown, 'latest', () => [mqttInit()]),

  defineEpic('mqttInitEpic', mqttInit, 'latest', (_, state, getState) =>
    untilSessionEnds(
      demoSlice.selectors.getIsDemoMode(state) ? concat(of(setLive(true)), fromDemo(getState)) : fromCloud(getState),
    ),
  ),

  /** Quietly, and until it works: nobody has asked for it, so nobody is told of a failure. */
  defineEpic('readAgain', readAgain, 'latest', (_, _state, getState) =>
    untilSessionEnds(
      httpClients.appliancesMicroService.appliancesList().pipe(
        retry({ delay: (_error, count) => timer(Math.min(LONGEST_WAIT_MS, 250 * 2 ** count)) }),
        mergeMap(({ data }) => storeList(data.payload.appliances, getState())),
      ),
    ),
  ),

  defineEpic('listIsLive', appliancesSlice.actions.storeAppliances, 'latest', () =>
    MqttService.getInstance().device ? [setLive(true)] : [],
  ),
];
