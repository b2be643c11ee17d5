import type { Action } from '@reduxjs/toolkit';
import { concatAll, concatMap, map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { eventActions, statusActions } from './eventActions';
import { inBursts } from './inBursts';
import { mapMqttMessageToEvent } from './model/mapMqttMessageToEvent';
import type { DemoMessage, MqttEvent, MqttMessage } from './model/MqttEvent';

/** Too short to be seen, and long enough for a slow phone to draw in between. */
const PAUSE_MS = 80;

/** What can't be made sense of is dropped, and the next message counts again. */
function safely<T>(work: () => T[]): T[] {
  try {
    return work();
  } catch (error) {
    logger.warn('[mqtt] a message was dropped', error);
    return [];
  }
}

const isStatus = (event: MqttEvent | undefined) => event?.category === 'STATUS_CHANGE';

/** Status messages that follow each other go together, every other event alone. The order stays. */
function runsOf(events: readonly MqttEvent[]) {
  const runs: [MqttEvent, ...MqttEvent[]][] = [];
  for (const event of events) {
    const last = runs.at(-1);
    if (last && isStatus(last[0]) && isStatus(event)) last.push(event);
    else runs.push([event]);
  }
  return runs;
}

/** Turns messages into actions. Those that come together are stored together, and so drawn once. */
export const answerMessages = (
  messages: Observable<MqttMessage | DemoMessage>,
  getState: () => AppState,
): Observable<Action> =>
  messages.pipe(
    concatMap((message) => safely(() => [mapMqttMessageToEvent(message)].filter((event) => event !== undefined))),
    inBursts(PAUSE_MS),
    map(runsOf),
    concatAll(),
    concatMap((run) =>
      safely(() => (isStatus(run[0]) ? statusActions(run, getState()) : eventActions(run[0], getState()))),
    ),
  );
