import { statisticsDemoAnswers } from '@/services/clients/StatisticsDemoAnswers';
import { wmSmartAiCycleDemoAnswers } from '@/services/clients/WmSmartAiCycleDemoAnswers';
import { smartAiEndpoints, statisticsEndpoints } from '@/services/model/statisticsEndpoints';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof statisticsEndpoints> = {
  retrieveRefDoorStats: ({ path, query }) =>
    statisticsDemoAnswers.retrieveRefDoorStats?.(path.macAddress!, query.from!, query.to!) ?? { payload: [] },
  retrieveStatistics: () => ({ payload: { payload: { programsCounter: 12, mostUsedPrograms: [] } } }),
  retrieveInfluxStatistics: () => ({ payload: { payload: [] } }),
  retrieveSmartGridStatistics: () => ({ payload: { totalConsumption: 12.4 } }),
};

export const feature: Feature = () => ({
  clients: [
    serve('commands', statisticsEndpoints, handlers, statisticsDemoAnswers),
    serve('commands', smartAiEndpoints, {}, wmSmartAiCycleDemoAnswers),
  ],
});
