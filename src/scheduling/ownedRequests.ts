import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';
import { scheduleSlice } from './state/scheduleSlice';

const { getActiveApplianceId } = appliancesSlice.selectors;
const { setOutcome } = scheduleSlice.actions;

export const isOpen = (state: AppState, id: string) => getActiveApplianceId(state) === id;

/**
 * A request about the appliance or group that is named, else about the open one. Its answer says whose it is: another
 * one may be open by then.
 */
export function about<Data>(state: AppState, ask: (id: string) => Observable<Answer<Data>>, named?: string) {
  const id = named || getActiveApplianceId(state);
  return id ? ask(id).pipe(map((answer) => ({ ...answer, data: { id, body: answer.data } }))) : undefined;
}

/** Minutes, UTC less local time: the service reads a schedule's times by it. */
export const withOffset = <Body extends object>(body: Body) => ({
  ...body,
  timezoneOffset: new Date().getTimezoneOffset(),
});

/** What the page that waits for a change is told. */
export const saved = () => setOutcome('saved');
export const refused = () => [setOutcome('failed')];
