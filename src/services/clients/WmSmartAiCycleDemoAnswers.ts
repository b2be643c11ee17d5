/*
 * Answers the demo's request for smart AI statistics with the same figures each time. Four savings
 * occur in both the AI cycle and the automatic one, so the two can be compared: for water, about
 * 0.63 against 0.28.
 */
import type { DemoAnswers } from '../model/endpoint';
import type { smartAiEndpoints } from '../model/statisticsEndpoints';

export const wmSmartAiCycleDemoAnswers: DemoAnswers<typeof smartAiEndpoints> = {
  retrieveStatisticsSmartAI: () => ({
    payload: {
      statisticsAICycle: {
        effectiveness: 0.4,
        waterSaving: 0.6297309621523028,
        detergentSaving: 0.7142857142857143,
        timeSaving: 0.6666666666666667,
        energySaving: 0.33333333333333337,
        extraCare: 0.7,
        weight: 1,
        texture: 'WASHING_CMD&CTRL.SMART_AI.TEXTURE_MIXED&LIGHT',
        loadSize: 'WASHING_CMD&CTRL.SMART_AI.LOAD_SIZE_XS',
      },
      statisticsAutoCycle: {
        waterSaving: 0.28,
        detergentSaving: 0.2,
        timeSaving: 0.35,
        energySaving: 0.24,
      },
    },
  }),
};
