/*
 * Turns air conditioner actions for schedules, group schedules, end timers and holiday mode into
 * calls of the cron and appliances services, and the answers into further actions. A change to one
 * unit stores the lists that the answer carries or else asks for a new read, whereas a change to a
 * group goes on to a new read whatever the answer holds. Edits pass through `changeSchedule` with
 * a merge function from `editWith`, and the schedule that was sent is stored ahead of what follows
 * from the answer. Two epics make no call themselves: they translate a form or an end time into
 * the schedule actions that the others handle.
 */
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { applianceEpic, type Asked } from '@/appliances/applianceEpic';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Body } from '@/services/model/endpoint';
import type {
  AirConditionerSchedule,
  AirConditionerSchedules,
  GroupSchedule,
} from '@/services/model/records/schedules';
import { fits } from '@/services/model/shape';
import { acScheduleOfForm, switched, withChanges } from './model/acPayloads';
import { nextTimeOfDay } from './model/firings';
import { EnumFrequency } from './model/frequency';
import { isSwitchedOn } from './model/Timed';
import { openAcSchedules } from './openAcSchedules';
import { change, changeSchedule, withOffset } from './scheduleRequests';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { storeAcSchedules, storeGroupSchedules } from './state/storeSchedules';

const { actions } = airConditionerSlice;
const cron = httpClients.cronMicroservice;

/** Stores the unit's lists if the response has them, else reads them again. */
const unitChanged = ({ payload }: Partial<Body<unknown>>, _change: unknown, _state: AppState, { id, isOpen }: Asked) =>
  fits(payload, { scheduledPrograms: [] })
    ? storeAcSchedules(payload as AirConditionerSchedules, id, isOpen)
    : scheduleSlice.actions.readSchedules(id);
/**
 * Ignores the answer. `id` is the group's here, because the epics that use this are named by
 * `groupId`; the read that it sets off stores the lists.
 */
const groupChanged = (_answer: unknown, _change: unknown, _state: AppState, { id }: Asked) =>
  actions.retrieveGroupScheduledPrograms(id);

/**
 * Returns a function from the stored schedule to the edited one, in the form that `changeSchedule`
 * takes as its third argument.
 */
const editWith =
  <Schedule extends AirConditionerSchedule>(changes: Schedule) =>
  (stored: Schedule) => {
    const edited = withChanges(stored, changes);
    // The on or off state is taken from the merged schedule rather than from the changes, so what
    // was stored counts too if a change doesn't mention it.
    return switched(edited, isSwitchedOn(edited));
  };

/** A failure that concerns an end timer is also shown as the general HTTP error. */
const timerChange = {
  ...change,
  // Stands after the spread so that it replaces a handler from `change`. The payload is the
  // action's own: a request without `scheduleEnd` gives an empty list and adds no error here.
  onFailure: (_: unknown, payload: { scheduleEnd?: boolean }) =>
    payload.scheduleEnd ? [appliancesSlice.actions.setHttpError(true)] : [],
} as const;

/**
 * `end` stays a time of day, while `dateISOend` is the full moment, which `toISOString` writes in
 * UTC. No unit or group is set, so the epic that handles the result has to supply it.
 */
const endTimerAt = (end: string) =>
  withOffset({
    end,
    dateISOend: nextTimeOfDay(end).toISOString(),
    frequency: EnumFrequency.ONCE,
    isActive: true,
    scheduleEnd: true,
  });

export const airConditionerEpics = [
  applianceEpic('scheduleProgram', {
    ...timerChange,
    on: actions.scheduleProgram,
    named: ({ macAddress }) => macAddress,
    // The address is written over the schedule's own, so the request holds the one that the epic
    // settled on, also for an end timer, which brings none.
    call: (macAddress, schedule) => cron.sendACScheduledProgram(withOffset({ ...schedule, macAddress })),
    store: unitChanged,
  }),

  applianceEpic('updateScheduledPrograms', {
    ...change,
    on: actions.updateScheduledPrograms,
    // An answer has all of the unit's lists, so they have to come in order.
    order: 'inTurn',
    named: ({ macAddress }) => macAddress,
    // `id` is taken out of the changes because it travels as a separate argument. The body is the
    // whole merged schedule, not just the changed fields.
    call: (macAddress, { id, ...changes }, state) =>
      changeSchedule(state, { owner: macAddress, id, isActive: changes.isActive }, editWith(changes), (schedule) =>
        cron.updateACScheduledProgram(withOffset({ ...schedule, macAddress }), id),
      ),
    // `flat` is needed because `unitChanged` can give a list of actions as well as a single one.
    store: ({ sent, body }, ...asked) => [actions.storeChangedSchedule(sent), unitChanged(body, ...asked)].flat(),
  }),

  applianceEpic('deleteScheduledProgram', {
    ...timerChange,
    on: actions.deleteScheduledProgram,
    // Spreading an undefined or false value adds no key, so a plain deletion sends just
    // `macAddress` and `maintenance: false`.
    call: (macAddress, { id, maintenance = false, scheduleEnd }) =>
      cron.deleteACScheduledProgram({ macAddress, maintenance, ...(scheduleEnd && { scheduleEnd }) }, id),
    store: unitChanged,
  }),

  defineEpic('sendAcStandardSchedule', actions.sendAcStandardSchedule, 'latest', ({ payload }) => [
    actions.scheduleProgram(acScheduleOfForm(payload)),
  ]),

  applianceEpic('retrieveGroupScheduledPrograms', {
    on: actions.retrieveGroupScheduledPrograms,
    named: (groupId) => groupId,
    call: (groupId) => cron.getACGroupScheduledPrograms(groupId),
    // An empty answer stores nothing and leaves the group's lists as they were.
    store: (schedules, _group, _state, { id, isOpen }) => schedules && storeGroupSchedules(schedules, id, isOpen),
  }),

  applianceEpic('sendGroupScheduleProgram', {
    ...timerChange,
    on: actions.sendGroupSchedule,
    named: ({ groupId }) => groupId,
    call: (groupId, schedule) => cron.sendACGroupScheduleProgram(withOffset({ ...schedule, groupId })),
    store: groupChanged,
  }),

  applianceEpic('deleteGroupSchedule', {
    ...timerChange,
    on: actions.deleteGroupSchedule,
    named: ({ groupId }) => groupId,
    call: (groupId, { scheduleId, scheduleEnd }) =>
      cron.deleteACGroupScheduleProgram({ groupId, ...(scheduleEnd && { scheduleEnd }) }, String(scheduleId)),
    // Calls `openAcSchedules` before the read is requested, but not for an end timer or when the
    // group isn't the open one.
    store(answer, deleted, state, asked) {
      if (!deleted.scheduleEnd && asked.isOpen) openAcSchedules();
      return groupChanged(answer, deleted, state, asked);
    },
  }),

  applianceEpic('updateGroupScheduledProgram', {
    ...change,
    on: actions.updateGroupScheduledProgram,
    named: ({ groupId }) => groupId,
    // Unlike the unit's `id`, `scheduleId` is written into the body explicitly as well as passed
    // as an argument.
    call: (groupId, { scheduleId, ...changes }, state) =>
      changeSchedule(
        state,
        { owner: groupId, id: scheduleId, isActive: changes.isActive },
        editWith<GroupSchedule>(changes),
        (schedule) => cron.updateACGroupScheduleProgram(withOffset({ ...schedule, groupId, scheduleId }), scheduleId),
      ),
    store: ({ sent, body }, ...asked) => [actions.storeChangedSchedule(sent), groupChanged(body, ...asked)],
  }),

  requestEpic('retrieveHolidayMode', {
    on: actions.retrieveHolidayMode,
    order: 'sideBySide',
    call: (unit) => httpClients.appliancesMicroService.getHolidayMode(unit),
    // `macAddress` comes last so that the mode is stored under the unit that was asked for,
    // whatever the payload holds.
    store: ({ payload }, { macAddress }) => actions.storeHolidayMode({ ...payload, macAddress }),
    onFailure: () => [actions.failToReadHoliday()],
  }),

  applianceEpic('setHolidayMode', {
    on: actions.setHolidayMode,
    order: 'sideBySide',
    named: ({ macAddress }) => macAddress,
    call: (macAddress, holiday) => httpClients.appliancesMicroService.setHolidayMode({ ...holiday, macAddress }),
    // Stores the mode that was sent, as the answer isn't looked at.
    store: (_answer, holiday, _state, { id: macAddress }) => actions.storeHolidayMode({ ...holiday, macAddress }),
  }),

  defineEpic('sendAcScheduleEndAt', actions.setScheduleEndAt, 'latest', ({ payload: { payload } }, state) => [
    (getActiveApplianceGroup(state) ? actions.sendGroupSchedule : actions.scheduleProgram)(
      endTimerAt(payload.time.endTime),
    ),
  ]),
];
