/*
 * Ties the statistics endpoints to the 'commands' service. The demo's answers are imported only
 * when `demo` is called.
 */
import { defineMicroservice } from '../defineMicroservice';
import { statisticsEndpoints } from '../model/statisticsEndpoints';

export const StatisticsMicroservice = defineMicroservice({
  service: 'commands',
  contentType: 'application/json;charset=utf-8',
  endpoints: statisticsEndpoints,
  demo: async () => (await import('./StatisticsDemoAnswers')).statisticsDemoAnswers,
});
