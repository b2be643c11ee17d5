/*
 * Turns the robot slice's actions for saving, deleting and paging into scheduling actions and a
 * service call. Saving and deleting only hand over to the schedule slice, while the cleaning
 * history is requested here and its result, loading flag and failure go back to the robot slice.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { editedParts } from '@/scheduling/model/editedParts';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { httpClients } from '@/services/httpClients';
import { scheduledProgramOf } from './schedule/model/RobotSchedule';
import { robotSlice } from './state/robotSlice';

const { actions } = robotSlice;
const schedules = scheduleSlice.actions;

// The service stores a robot's schedules in the same way as those of water heaters.

const sendProgramSchedule = defineEpic(
  'sendProgramSchedule',
  actions.sendProgramSchedule,
  'inTurn',
  ({ payload: { id, isActive, opened, ...form } }, state) => {
    const program = scheduledProgramOf(form);
    // Without an id the schedule is new, so the whole program goes out, with one flag filling both
    // fields.
    if (id === undefined) return [schedules.sendScheduleProgram({ ...program, active: isActive, isActive })];
    // Both forms pass through the same conversion, so the comparison is made in the service's
    // format. Without an opened form, the whole program is sent.
    const edited = opened ? editedParts(program, scheduledProgramOf(opened)) : program;
    const macAddress = appliancesSlice.selectors.getActiveApplianceId(state) ?? undefined;
    return [schedules.editScheduledProgram({ id, payload: { ...edited, macAddress }, isActive })];
  },
);

const deleteScheduledProgram = defineEpic(
  'deleteScheduledProgram',
  actions.deleteScheduledProgram,
  'inTurn',
  ({ payload }) => [schedules.deleteScheduledProgram(payload)],
);

const retrieveHistoricalCleaningReports = openApplianceEpic('retrieveHistoricalCleaningReports', {
  on: actions.getHistoricalCleaningReports,
  loader: (isLoading) => actions.setHistoryLoader(isLoading),
  call: (macAddress, { limit, lastEvaluatedKey }) =>
    httpClients.robotMicroservice.retrieveHistoricalCleaningReports(macAddress, limit, lastEvaluatedKey),
  // The key in after is the one this page was requested with.
  store: ({ payload }, { lastEvaluatedKey }, _, { id: macAddress }) =>
    actions.storeCleaningReports({ ...payload, macAddress, after: lastEvaluatedKey }),
  onFailure: () => [actions.setHistoryFailed(true)],
});

export const robotEpics = [sendProgramSchedule, deleteScheduledProgram, retrieveHistoricalCleaningReports];
