import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { getStore } from '@/app/core/storeHandle';
import { changeStored } from '@/app/frame/changeStored';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import type { AirConditionerSchedules, GroupSchedules } from '@/services/model/records/schedules';
import { sendInTurn } from '@/services/sendInTurn';
import { homeClock } from './model/homeClock';
import { groupScheduleId } from './model/scheduleRows';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { acSchedulesIn, recordsIn } from './state/storeSchedules';

const { getActiveApplianceId } = appliancesSlice.selectors;
const { selectors: ofClimate } = airConditionerSlice;

/** The service needs the offset to interpret a schedule's times. A stored schedule brings its own. */
export const withOffset = <Body extends object>(body: Body & { timezoneOffset?: number }) => ({
  ...body,
  timezoneOffset: homeClock(body.timezoneOffset).offset,
});

/** Asks for the schedules of an appliance. An id that doesn't belong to one belongs to a group. */
export function askForSchedules(state: AppState, id: string) {
  const applianceType = appliancesSlice.selectors.getAppliance(state, id)?.applianceTypeName ?? 'GROUP';
  const ofUnit = applianceType === 'AC' ? 'airConditionerSchedule' : 'schedule';
  const module = applianceType === 'GROUP' ? 'airConditionerGroupSchedule' : ofUnit;
  const { unifiedApiMicroservice: client } = httpClients;
  return unlessChanged(client.retrieveDashboard({ macAddress: id, applianceType, modules: [module] })).pipe(
    map(({ status, data }) => ({ status, data: { ...data.modules[module], module } as const })),
  );
}

/** Those that can be changed, in the answer about an appliance or a group. */
const schedulesIn = {
  airConditionerGroupSchedule: (groups: GroupSchedules | null) => recordsIn(groups?.scheduledGroupPrograms),
  airConditionerSchedule: (lists: AirConditionerSchedules | null) => Object.values(acSchedulesIn(lists)).flat(),
  schedule: recordsIn,
};

/** As far as the app knows them. */
const knownSchedules = (state: AppState, owner: string): readonly object[] => [
  ...(scheduleSlice.selectors.getScheduledAllPrograms(state)[owner] ?? []),
  ...(ofClimate.getACScheduledAllPrograms(state)[owner] ?? []),
  ...ofClimate.getCleaningsOf(state, owner),
  ...(ofClimate.getSchedulesOfGroup(state, owner) ?? []),
];

/**
 * Changes a schedule as the service has it by now: another phone may have changed the rest of it. With `isActive` false
 * it's switched off, also if it can't be read. It waits for a former change to the same schedule only.
 */
export const changeSchedule = <Schedule extends object, Edited, Body>(
  state: AppState,
  { owner, id, isActive }: { owner: string; id: string | number | undefined; isActive: boolean | undefined },
  edit: (stored: Schedule) => Edited,
  send: (edited: Edited) => Observable<Answer<Body>>,
) =>
  sendInTurn(
    `schedule ${owner} ${id}`,
    changeStored(
      askForSchedules(state, owner).pipe(
        map(({ status, data: { success, payload, module } }) => {
          if (!success) throw new Error(`No ${module}`);
          return { status, data: schedulesIn[module](payload as never) as readonly object[] };
        }),
      ),
      (schedules) => {
        const stored = schedules.find((schedule) => String(groupScheduleId(schedule)) === String(id));
        return stored && edit(stored as Schedule);
      },
      send,
      isActive === false ? () => knownSchedules(getStore().getState(), owner) : undefined,
    ),
  );

/** For changes to the open appliance's schedules, whichever is open once a change has been read and its turn has come. */
export const change = {
  order: 'sideBySide',
  rereads(_: unknown, _state: AppState, sentIn: AppState) {
    const id = getActiveApplianceId(sentIn);
    return id === null ? undefined : scheduleSlice.actions.readSchedules(id);
  },
} as const;
