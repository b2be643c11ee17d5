import { subDays } from 'date-fns';
import { isoDay } from '@/app/core/dates';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { waterSlice, type ReportRequest } from './state/waterSlice';

const { actions, selectors } = waterSlice;
const client = httpClients.widgetMicroservice;

/** The number of past days searched for the last goal. */
const GOAL_DAYS = 90;

const isForToday = ({ view, startDate, endDate }: ReportRequest) =>
  view === 'DAILY' && startDate === endDate && startDate === isoDay(new Date());

export const waterEpics = [
  requestEpic('retrieveWaterTrackingReportEpic', {
    on: actions.retrieveWaterTrackingReport,
    call: (request) => client.retrieveWaterTrackingReport(request),
    store({ result: days, existPreviousData }, request) {
      const result = days || [];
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

  /** A day has no record, and so no goal, until the first drink. Until then the last recorded day's goal is used. */
  requestEpic('retrieveLastWaterGoal', {
    on: actions.todayReported,
    call({ day, hasRecord }) {
      const startDate = isoDay(subDays(new Date(), GOAL_DAYS));
      return hasRecord ? undefined : client.retrieveWaterTrackingReport({ view: 'MONTHLY', startDate, endDate: day });
    },
    store({ result }, _, state) {
      const last = [...(result || [])].sort((a, b) => a.date.localeCompare(b.date)).at(-1);
      // Ignored if a goal was chosen in this session, as that may be newer than the response.
      return last && !selectors.isGoalChosen(state) ? actions.saveWaterTrackingGoal(last.goal) : undefined;
    },
  }),

  requestEpic('setWaterTrackingGoalEpic', {
    on: actions.setWaterTrackingGoal,
    call: (goal) => client.storeWaterTrackingData({ goal }),
    store: (_, goal) => actions.saveWaterTrackingGoal(goal),
    failureText: 'Uncaught error in epic setWaterTrackingGoalEpic:',
  }),

  requestEpic('setWaterTrackingQuantityEpic', {
    on: actions.setWaterTrackingWaterConsumed,
    // Requests are queued, as the cloud stores the total that arrives last.
    order: 'inTurn',
    call: (quantity) => client.storeWaterTrackingData({ quantity }),
    store: (_, quantity) => [actions.saveWaterTrackingWaterConsumed(quantity), actions.totalAnswered('ready')],
    failureText: 'Uncaught error in epic setWaterTrackingQuantityEpic:',
    onFailure: () => [actions.totalAnswered('failed')],
  }),
];
