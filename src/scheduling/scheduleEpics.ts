/*
 * Turns schedule actions into requests and writes the answers to the store. Adding, deleting and
 * editing share the settings in `change`, and each rewrites the list through `changed`. An edit
 * reads the stored schedule first and sends the whole of it back. Reading picks a store function
 * by the module name in the answer, then reports how it ended. The last two react to other slices:
 * one reads old lists again, one shows the cached list of a newly opened appliance.
 */
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { MINUTE_MS } from '@/app/core/durations';
import { logger } from '@/app/core/logger';
import { numberOf } from '@/app/core/units';
import { applianceEpic, type Asked } from '@/appliances/applianceEpic';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { switchedOnAgain } from './forms/model/programForm';
import { convertUtcToLocalForWH } from './model/firings';
import { isSwitchedOn } from './model/Timed';
import { askForSchedules, change, changeSchedule, withOffset } from './scheduleRequests';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';
import { storeAcSchedules, storeGroupSchedules, storePrograms } from './state/storeSchedules';

const { actions, selectors } = scheduleSlice;
const cron = httpClients.cronMicroservice;

const SELDOM_MS = 30 * MINUTE_MS;

const programsOf = (state: AppState, macAddress: string) => selectors.getScheduledAllPrograms(state)[macAddress] ?? [];

/** Applies the change to the list in the store at the time of the response, so that no other change is lost. */
const changed = (
  state: AppState,
  { id: macAddress, isOpen }: Asked,
  apply: (programs: readonly ScheduledProgram[]) => ScheduledProgram[],
) => storePrograms(apply(programsOf(state, macAddress)), macAddress, isOpen);

/**
 * The keys are the module names that `askForSchedules` returns with its answer. The payload is
 * cast below, so the compiler doesn't check that a function fits its module.
 */
const storeOf = {
  airConditionerGroupSchedule: storeGroupSchedules,
  airConditionerSchedule: storeAcSchedules,
  schedule: storePrograms,
};

export const scheduleEpics = [
  applianceEpic('sendScheduleProgram', {
    ...change,
    on: actions.sendScheduleProgram,
    call: (macAddress, program) => cron.sendScheduledProgram(withOffset({ ...program, macAddress })),
    store({ payload }, program, state, asked) {
      const { id, ...start } = payload ?? {};
      const { id: macAddress } = asked;
      // Both numbers are compared with undefined, so 0:00 counts as a time. If either is missing,
      // the time that was sent is kept.
      const [hours, minutes] = [numberOf(start.hours), numberOf(start.minutes)];
      const isTold = hours !== undefined && minutes !== undefined;
      const sent = withOffset({ ...program, id, macAddress });
      const added = isTold ? convertUtcToLocalForWH(sent, hours, minutes) : sent;
      return [
        actions.storeLastProgramSaved(added),
        actions.scheduleAdded(true),
        // The list may have been read meanwhile.
        ...changed(state, asked, (programs) => [...programs.filter((known) => !known.id || known.id !== id), added]),
        // Without its id it can't be changed.
        ...(id === undefined ? [actions.readSchedules(macAddress)] : []),
      ];
    },
  }),

  applianceEpic('deleteScheduledPrograms', {
    ...change,
    on: actions.deleteScheduledProgram,
    call: (macaddress, id) =>
      id === undefined || id === '' ? undefined : cron.deleteScheduledProgram({ macaddress, creationdate: String(id) }),
    store: (_, deleted, state, asked) =>
      changed(state, asked, (programs) => programs.filter(({ id }) => id !== deleted)),
  }),

  applianceEpic('editScheduledProgram', {
    ...change,
    on: actions.editScheduledProgram,
    named: ({ payload }) => payload.macAddress,
    call(macAddress, edit, state) {
      logger.log('[EDIT_SCHEDULED_PROGRAM epic]', edit);
      const { id, payload, isActive } = edit;
      return changeSchedule(
        state,
        { owner: macAddress, id, isActive },
        (stored: ScheduledProgram) => {
          // An edit without `isActive` keeps the stored state, so a new temperature doesn't switch
          // a resting schedule on.
          const active = isActive ?? isSwitchedOn(stored);
          const known = isActive ? switchedOnAgain(stored) : stored;
          // The order matters: edited fields override stored ones, but neither can override the
          // id, the address or the two flags, which must agree.
          return withOffset({ ...known, ...payload, id, macAddress, active, isActive: active });
        },
        (edited) => cron.editScheduledProgram(edited),
      );
    },
    // Stores the whole schedule as sent, including what another phone had changed in it.
    store: ({ sent }, { id }, state, asked) =>
      changed(state, asked, (programs) => programs.map((program) => (program.id === id ? sent : program))),
  }),

  applianceEpic('readSchedules', {
    on: actions.readSchedules,
    order: 'sideBySide',
    named: (id) => id,
    call: (id, _, state) => askForSchedules(state, id),
    store({ success, payload, module }, id, _, { isOpen }) {
      if (!success) return actions.endReading({ id, reading: 'failed' });
      // The list is stored before the reading ends, so whoever waits for 'read' finds it there.
      return [...storeOf[module](payload as never, id, isOpen), actions.endReading({ id, reading: 'read' })];
    },
    onFailure: (_, id) => [actions.endReading({ id, reading: 'failed' })],
  }),

  /**
   * The cloud has carried some out, and other phones may have changed them, or a unit's holiday. There may be many, so
   * only those of the open appliance are read each time.
   */
  defineEpic('readSchedulesAgain', liveSlice.actions.readPlansAgain, 'latest', (_, state) => {
    const open = appliancesSlice.selectors.getActiveApplianceId(state);
    // The phone's clock may have been ahead.
    const isDue = ([id, readAt]: [string, number]) => id === open || Math.abs(Date.now() - readAt) > SELDOM_MS;
    // With 30 minutes as the limit, another appliance's list read 10 minutes ago is left alone and
    // one read 31 minutes ago is due. Lists without a read time don't come up.
    const due = Object.entries(selectors.getReadTimes(state)).filter(isDue);
    return due.flatMap(([id]) => [
      actions.readSchedules(id),
      ...(airConditionerSlice.selectors.getHolidayMode(state, id)
        ? [airConditionerSlice.actions.retrieveHolidayMode({ macAddress: id })]
        : []),
    ]);
  }),

  /** When another appliance becomes active, shows its cached schedules until the response arrives. */
  defineEpic('turnToSchedules', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload: id }, state) =>
    id === null ? [] : [actions.storeScheduleProgram(programsOf(state, id)), airConditionerSlice.actions.turnTo(id)],
  ),
];
