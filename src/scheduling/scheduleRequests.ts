import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { homeClock } from './model/homeClock';
import { scheduleSlice } from './state/scheduleSlice';

const { getActiveApplianceId } = appliancesSlice.selectors;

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
