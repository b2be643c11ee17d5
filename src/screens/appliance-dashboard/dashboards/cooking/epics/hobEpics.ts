import { httpClients } from '@/services/httpClients';
import { hobsSlice } from '../state/hobsSlice';
import { cookingEpic } from './cookingEpic';

const { actions, selectors } = hobsSlice;

export const hobEpics = [
  cookingEpic('retrieveCoilConfigurationEpic', {
    on: actions.retrieveCoilConfig,
    request: 'coilConfiguration',
    call: (wanted) => httpClients.hobsMicroservice.retrieveCoilConfiguration(wanted),
    store: ({ payload }) => [actions.storeCoilConfiguration(payload)],
  }),
  cookingEpic('retrieveHobStatisticsEpic', {
    on: actions.retrieveHobStatistics,
    request: 'statistics',
    order: 'inTurn',
    failureText: 'Uncaught error in epic retrieve-statistics:',
    call: (wanted) => httpClients.statisticsMicroService.retrieveStatistics(wanted, true),
    store({ payload: answer }, { payload: wanted, state }) {
      const { mostUsedPrograms } = answer.payload ?? answer;
      if (!mostUsedPrograms)
        throw new Error(`Missing statistics (${JSON.stringify(actions.retrieveHobStatistics(wanted))})`);
      const recipes = selectors.getRecipeStored(state);
      const uses = mostUsedPrograms.map(({ count, programName, prCode }) => ({
        counter: count,
        programName,
        prCode,
        mainIngredient: recipes.find((recipe) => recipe.prCode === prCode)?.mainIngredient,
      }));
      return [actions.storeStatistics(uses)];
    },
  }),
];
