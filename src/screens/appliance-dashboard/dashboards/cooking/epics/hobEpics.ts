/*
 * Reads a hob's coil configuration and its usage statistics into hobsSlice. Both calls send the
 * action's payload as it is, without the active appliance's data. The statistics come in several
 * shapes, so usesIn finds the list first and the store step then brings each use into one form.
 */
import { httpClients } from '@/services/httpClients';
import type { HobStatistic } from '@/services/model/records/Recipe';
import { hobsSlice } from '../state/hobsSlice';
import { cookingEpic } from './cookingEpic';

const { actions, selectors } = hobsSlice;

type Use = Partial<HobStatistic> & Pick<HobStatistic, 'programName'> & { count?: number };

/** The list of uses, alone or in a record. */
function usesIn(answer: object): readonly Use[] | undefined {
  // The order decides: the answer itself, then mostUsedPrograms, then the first array among its
  // values. An empty array counts as found, so "no uses yet" isn't an error.
  const lists = [answer, 'mostUsedPrograms' in answer && answer.mostUsedPrograms, ...Object.values(answer)];
  return lists.find((list): list is readonly Use[] => Array.isArray(list));
}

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
      const uses = usesIn(answer ?? {});
      if (!uses) throw new Error(`Missing statistics (${JSON.stringify(actions.retrieveHobStatistics(wanted))})`);
      const recipes = selectors.getRecipeStored(state);
      const statistics = uses.map(({ counter, count = 0, programName, prCode, mainIngredient }) => ({
        counter: counter ?? count,
        programName,
        prCode,
        mainIngredient: mainIngredient ?? recipes.find((recipe) => recipe.prCode === prCode)?.mainIngredient,
      }));
      return [actions.storeStatistics(statistics)];
    },
  }),
];
