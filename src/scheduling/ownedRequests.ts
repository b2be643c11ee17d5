import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';
import { homeClock } from './model/homeClock';
import { scheduleSlice } from './state/scheduleSlice';

const { getActiveApplianceId } = appliancesSlice.selectors;

export const isOpen = (state: AppState, id: string) => getActiveApplianceId(state) === id;

/**
 * Sends a request about the given appliance or group, else about the active one. The id is added to the response, as
 * another one may be active by then.
 */
export function about<Data>(state: AppState, ask: (id: string) => Observable<Answer<Data>>, named?: string) {
  const id = named || getActiveApplianceId(state);
  return id ? ask(id).pipe(map((answer) => ({ ...answer, data: { id, body: answer.data } }))) : undefined;
}

/** The service needs the offset to interpret a schedule's times. A stored schedule brings its own. */
export const withOffset = <Body extends object>(body: Body & { timezoneOffset?: number }) => ({
  ...body,
  timezoneOffset: homeClock(body.timezoneOffset).offset,
});

/** Reads the open appliance's schedules, where nobody knows whether one was added. */
export function rereads(_: unknown, state: AppState) {
  const id = getActiveApplianceId(state);
  return id === null ? undefined : scheduleSlice.actions.readSchedules(id);
}

/**
 * For changes to the open appliance's schedules. They are sent at once, as another appliance may be open later. After a
 * refusal the schedules are read again: somebody may have deleted one on another phone.
 */
export const change = {
  order: 'sideBySide',
  onFailure: (_: unknown, payload: unknown, state: AppState) => [rereads(payload, state) ?? []].flat(),
} as const;
