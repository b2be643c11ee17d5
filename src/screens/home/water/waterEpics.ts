import { isoDay } from '@/app/core/dates';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { waterSlice, type ReportRequest } from './state/waterSlice';

const { actions } = waterSlice;
const client = httpClients.widgetMicroservice;

const isForToday = ({ view, startDate, endDate }: ReportRequest) =>
  view === 'DAILY' && startDate === endDate && startDate === isoDay(new Date());

export const waterEpics = [
  requestEpic('retrieveWaterTrackingReportEpic', {
    on: actions.retrieveWaterTrackingReport,
    call: (request) => client.retrieveWaterTrackingReport(request),
    store({ result = [], existPreviousData }, request) {
      const report = actions.saveWaterTrackingStatistics({ statistics: result, existPreviousData });
      if (!isForToday(request)) return report;
      const [today] = result;
      const figures = today
        ? [actions.saveWaterTrackingGoal(today.goal), actions.saveWaterTrackingWaterConsumed(today.amount)]
        : [];
      return [...figures, actions.todayReported({ day: request.startDate, hasRecord: !!today }), report];
    },
    failureText: 'Uncaught error in epic retrieveWaterTrackingReportEpic:',
    onFailure: () => [actions.reportFailed()],
  }),

  requestEpic('setWaterTrackingGoalEpic', {
    on: actions.setWaterTrackingGoal,
    call: (goal) => client.storeWaterTrackingData({ goal }),
    store: (_, goal) => [actions.saveWaterTrackingGoal(goal), actions.goalAnswered('ready')],
    failureText: 'Uncaught error in epic setWaterTrackingGoalEpic:',
    onFailure: () => [actions.goalAnswered('failed')],
  }),

  requestEpic('setWaterTrackingQuantityEpic', {
    on: actions.setWaterTrackingWaterConsumed,
    // The cloud keeps the total that reaches it last, so none may overtake another.
    order: 'inTurn',
    call: (quantity) => client.storeWaterTrackingData({ quantity }),
    store: (_, quantity) => [actions.saveWaterTrackingWaterConsumed(quantity), actions.totalAnswered('ready')],
    failureText: 'Uncaught error in epic setWaterTrackingQuantityEpic:',
    onFailure: () => [actions.totalAnswered('failed')],
  }),
];
