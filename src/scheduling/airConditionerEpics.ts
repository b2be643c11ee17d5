import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Body } from '@/services/model/endpoint';
import type { AirConditionerSchedules } from '@/services/model/records/schedules';
import { fits } from '@/services/model/shape';
import { acScheduleOfForm } from './model/acPayloads';
import { nextTimeOfDay } from './model/firings';
import { EnumFrequency } from './model/frequency';
import { openAcSchedules } from './openAcSchedules';
import { about, change, isOpen, rereads, withOffset } from './ownedRequests';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { storeAcSchedules, storeGroupSchedules } from './state/storeSchedules';

const { actions } = airConditionerSlice;
const cron = httpClients.cronMicroservice;

/** Stores the unit's lists if the response has them, else reads them again. */
const unitChanged = ({ id, body }: { id: string; body: Partial<Body<unknown>> }, _: unknown, state: AppState) =>
  fits(body.payload, { scheduledPrograms: [] })
    ? storeAcSchedules(body.payload as AirConditionerSchedules, id, isOpen(state, id))
    : scheduleSlice.actions.readSchedules(id);
const groupChanged = ({ id }: { id: string }) => actions.retrieveGroupScheduledPrograms(id);

/** A failure that concerns an end timer is also shown as the general HTTP error. */
const timerChange = {
  ...change,
  onFailure: (error: unknown, payload: { scheduleEnd?: boolean }, state: AppState) => [
    ...change.onFailure(error, payload, state),
    ...(payload.scheduleEnd ? [appliancesSlice.actions.setHttpError(true)] : []),
  ],
} as const;

const endTimerAt = (end: string) =>
  withOffset({
    end,
    dateISOend: nextTimeOfDay(end).toISOString(),
    frequency: EnumFrequency.ONCE,
    isActive: true,
    scheduleEnd: true,
  });

export const airConditionerEpics = [
  requestEpic('scheduleProgram', {
    ...timerChange,
    on: actions.scheduleProgram,
    call: (schedule, state) =>
      about(
        state,
        (macAddress) => cron.sendACScheduledProgram(withOffset({ ...schedule, macAddress })),
        schedule.macAddress,
      ),
    store: unitChanged,
    rereads,
  }),

  requestEpic('updateScheduledPrograms', {
    ...change,
    on: actions.updateScheduledPrograms,
    order: 'inTurn',
    call: (schedule, state) =>
      about(
        state,
        (macAddress) => cron.updateACScheduledProgram(withOffset({ ...schedule, macAddress }), schedule.id),
        schedule.macAddress,
      ),
    store: unitChanged,
  }),

  requestEpic('deleteScheduledProgram', {
    ...timerChange,
    on: actions.deleteScheduledProgram,
    call: ({ id, maintenance, scheduleEnd }, state) =>
      about(state, (macAddress) =>
        cron.deleteACScheduledProgram(
          { macAddress, maintenance: maintenance ?? false, ...(scheduleEnd && { scheduleEnd }) },
          id,
        ),
      ),
    store: unitChanged,
  }),

  defineEpic('sendAcStandardSchedule', actions.sendAcStandardSchedule, 'latest', ({ payload }) => [
    actions.scheduleProgram(acScheduleOfForm(payload)),
  ]),

  requestEpic('retrieveGroupScheduledPrograms', {
    on: actions.retrieveGroupScheduledPrograms,
    call: (named, state) => about(state, (groupId) => cron.getACGroupScheduledPrograms(groupId), named),
    store: ({ id, body }, _, state) => body && storeGroupSchedules(body, id, isOpen(state, id)),
  }),

  requestEpic('sendGroupScheduleProgram', {
    ...timerChange,
    on: actions.sendGroupSchedule,
    call: (schedule, state) =>
      about(
        state,
        (groupId) => cron.sendACGroupScheduleProgram(withOffset({ ...schedule, groupId })),
        schedule.groupId,
      ),
    store: groupChanged,
    rereads,
  }),

  requestEpic('deleteGroupSchedule', {
    ...timerChange,
    on: actions.deleteGroupSchedule,
    call: ({ groupId: named, scheduleId, scheduleEnd }, state) =>
      about(
        state,
        (groupId) =>
          cron.deleteACGroupScheduleProgram({ groupId, ...(scheduleEnd && { scheduleEnd }) }, String(scheduleId)),
        named,
      ),
    store(answer, { scheduleEnd }, state) {
      if (!scheduleEnd && isOpen(state, answer.id)) openAcSchedules();
      return groupChanged(answer);
    },
  }),

  requestEpic('updateGroupScheduledProgram', {
    ...change,
    on: actions.updateGroupScheduledProgram,
    call: (schedule, state) =>
      about(
        state,
        (groupId) => cron.updateACGroupScheduleProgram(withOffset({ ...schedule, groupId }), schedule.scheduleId),
        schedule.groupId,
      ),
    store: groupChanged,
  }),

  requestEpic('retrieveHolidayMode', {
    on: actions.retrieveHolidayMode,
    order: 'sideBySide',
    call: (unit) => httpClients.appliancesMicroService.getHolidayMode(unit),
    store: ({ payload }, { macAddress }) => actions.storeHolidayMode({ ...payload, macAddress }),
    onFailure: () => [actions.failToReadHoliday()],
  }),

  requestEpic('setHolidayMode', {
    on: actions.setHolidayMode,
    order: 'sideBySide',
    call: (holiday, state) =>
      about(
        state,
        (macAddress) => httpClients.appliancesMicroService.setHolidayMode({ ...holiday, macAddress }),
        holiday.macAddress,
      ),
    store: ({ id }, holiday) => actions.storeHolidayMode({ ...holiday, macAddress: id }),
  }),

  defineEpic('sendAcScheduleEndAt', actions.setScheduleEndAt, 'latest', ({ payload: { payload } }, state) => [
    (getActiveApplianceGroup(state) ? actions.sendGroupSchedule : actions.scheduleProgram)(
      endTimerAt(payload.time.endTime),
    ),
  ]),
];
