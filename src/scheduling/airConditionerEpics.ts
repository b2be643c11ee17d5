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
import { about, isOpen, refused, rereads, saved, withOffset } from './ownedRequests';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { storeAcSchedules, storeGroupSchedules } from './state/storeSchedules';

const { actions } = airConditionerSlice;
const cron = httpClients.cronMicroservice;

/** Stores the unit's lists if the response has them, else reads them again. */
const unitChanged = ({ id, body }: { id: string; body: Partial<Body<unknown>> }, _: unknown, state: AppState) =>
  fits(body.payload, { scheduledPrograms: [] })
    ? [...storeAcSchedules(body.payload as AirConditionerSchedules, id, isOpen(state, id)), saved()]
    : [saved(), scheduleSlice.actions.readSchedules(id)];
const groupChanged = ({ id }: { id: string }) => [saved(), actions.retrieveGroupScheduledPrograms(id)];

/** No screen awaits the result for an end timer, so a failure is shown as the general HTTP error. */
const endTimerRefused = () => [...refused(), appliancesSlice.actions.setHttpError(true)];
const changeRefused = (_: unknown, { scheduleEnd }: { scheduleEnd?: boolean }) =>
  scheduleEnd ? endTimerRefused() : refused();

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
    on: actions.scheduleProgram,
    call: (schedule, state) =>
      about(
        state,
        (macAddress) => cron.sendACScheduledProgram(withOffset({ ...schedule, macAddress })),
        schedule.macAddress,
      ),
    store: unitChanged,
    onFailure: refused,
    rereads,
  }),

  requestEpic('updateScheduledPrograms', {
    on: actions.updateScheduledPrograms,
    order: 'inTurn',
    call: (schedule, state) =>
      about(
        state,
        (macAddress) => cron.updateACScheduledProgram(withOffset({ ...schedule, macAddress }), schedule.id),
        schedule.macAddress,
      ),
    store: unitChanged,
    onFailure: refused,
  }),

  requestEpic('deleteScheduledProgram', {
    on: actions.deleteScheduledProgram,
    call: ({ id, maintenance, scheduleEnd }, state) =>
      about(state, (macAddress) =>
        cron.deleteACScheduledProgram(
          { macAddress, maintenance: maintenance ?? false, ...(scheduleEnd && { scheduleEnd }) },
          id,
        ),
      ),
    store: unitChanged,
    onFailure: changeRefused,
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
    on: actions.sendGroupSchedule,
    call: (schedule, state) =>
      about(
        state,
        (groupId) => cron.sendACGroupScheduleProgram(withOffset({ ...schedule, groupId })),
        schedule.groupId,
      ),
    store: groupChanged,
    onFailure: changeRefused,
    rereads,
  }),

  requestEpic('deleteGroupSchedule', {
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
    onFailure: changeRefused,
  }),

  requestEpic('updateGroupScheduledProgram', {
    on: actions.updateGroupScheduledProgram,
    call: (schedule, state) =>
      about(
        state,
        (groupId) => cron.updateACGroupScheduleProgram(withOffset({ ...schedule, groupId }), schedule.scheduleId),
        schedule.groupId,
      ),
    store: groupChanged,
    onFailure: refused,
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
    call: (holiday, state) =>
      about(
        state,
        (macAddress) => httpClients.appliancesMicroService.setHolidayMode({ ...holiday, macAddress }),
        holiday.macAddress,
      ),
    store: ({ id }, holiday) => [actions.storeHolidayMode({ ...holiday, macAddress: id }), saved()],
    onFailure: refused,
  }),

  defineEpic('sendAcGroupScheduleEndAt', actions.setScheduleEndAt, 'latest', ({ payload: { payload } }, state) =>
    getActiveApplianceGroup(state) ? [actions.sendGroupSchedule(endTimerAt(payload.time.endTime))] : [],
  ),
  requestEpic('sendAcScheduleEndAt', {
    on: actions.setScheduleEndAt,
    call: ({ payload }, state) =>
      getActiveApplianceGroup(state)
        ? undefined
        : about(state, (macAddress) =>
            cron.sendACScheduledProgram({ ...endTimerAt(payload.time.endTime), macAddress }),
          ),
    store: unitChanged,
    onFailure: endTimerRefused,
  }),
];
