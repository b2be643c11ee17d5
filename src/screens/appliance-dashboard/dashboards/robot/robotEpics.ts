import { defineEpic } from '@/app/core/defineEpic';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { httpClients } from '@/services/httpClients';
import { scheduledProgramOf } from './schedule/model/RobotSchedule';
import { robotSlice } from './state/robotSlice';

const { actions } = robotSlice;
const schedules = scheduleSlice.actions;

// The service stores a robot's schedules in the same way as those of water heaters.

const sendProgramSchedule = defineEpic('sendProgramSchedule', actions.sendProgramSchedule, 'inTurn', ({ payload }) => {
  const { id, isActive } = payload;
  const program = { ...scheduledProgramOf(payload), active: isActive };
  return [
    id === undefined
      ? schedules.sendScheduleProgram({ ...program, isActive })
      : schedules.editScheduledProgram({ id, payload: program, isActive }),
  ];
});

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
  store: ({ payload }, { lastEvaluatedKey }, _, { id: macAddress }) =>
    actions.storeCleaningReports({ ...payload, macAddress, after: lastEvaluatedKey }),
  onFailure: () => [actions.setHistoryFailed(true)],
});

export const robotEpics = [sendProgramSchedule, deleteScheduledProgram, retrieveHistoricalCleaningReports];
