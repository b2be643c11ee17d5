import type { Action } from '@reduxjs/toolkit';
import { concatAll, concatMap, map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { connectionsShownBy, eventActions, statusActions } from './eventActions';
import { inBursts } from './inBursts';
import { mapMqttMessageToEvent } from './model/mapMqttMessageToEvent';
import type { DemoMessage, MqttEvent, MqttMessage } from './model/MqttEvent';

/** The throttle time: too short to be noticed, but long enough for a slow phone to render in between. */
const PAUSE_MS = 80;

/** Skips messages that can't be processed, so that the stream continues. */
function safely<T>(work: () => T[]): T[] {
  try {
    return work();
  } catch (error) {
    logger.warn('[mqtt] a message was dropped', error);
    return [];
  }
}

const isStatus = (event: MqttEvent | undefined) => event?.category === 'STATUS_CHANGE';

/** Groups consecutive status messages; every other event is on its own. The order is kept. */
function runsOf(events: readonly MqttEvent[]) {
  const runs: [MqttEvent, ...MqttEvent[]][] = [];
  for (const event of events) {
    const last = runs.at(-1);
    if (last && isStatus(last[0]) && isStatus(event)) last.push(event);
    else runs.push([event]);
  }
  return runs;
}

/** Converts messages to actions. Messages that arrive together are stored by one action, so they cause one render. */
export const answerMessages = (
  messages: Observable<MqttMessage | DemoMessage>,
  getState: () => AppState,
): Observable<Action> =>
  messages.pipe(
    concatMap((message) => safely(() => [mapMqttMessageToEvent(message)].filter((event) => event !== undefined))),
    inBursts(PAUSE_MS),
    map(runsOf),
    concatAll(),
    concatMap((run) => [...safely(() => (isStatus(run[0]) ? connectionsShownBy(run, getState()) : [])), run]),
    concatMap((run) =>
      safely(() => (isStatus(run[0]) ? statusActions(run, getState()) : eventActions(run[0], getState()))),
    ),
  );
