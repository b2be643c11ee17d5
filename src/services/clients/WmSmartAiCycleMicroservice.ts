/*
 * Ties the smart AI endpoints to the 'commands' service; the demo's answers are imported on
 * demand.
 */
import { defineMicroservice } from '../defineMicroservice';
import { smartAiEndpoints } from '../model/statisticsEndpoints';

export const WmSmartAiCycleMicroservice = defineMicroservice({
  service: 'commands',
  endpoints: smartAiEndpoints,
  demo: async () => (await import('./WmSmartAiCycleDemoAnswers')).wmSmartAiCycleDemoAnswers,
});
