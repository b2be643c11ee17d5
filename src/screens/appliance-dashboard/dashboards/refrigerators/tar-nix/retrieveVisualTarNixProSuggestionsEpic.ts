/*
 * Asks the service which temperature suits the chosen categories, and stores the answer for
 * DrawerVisualZone. The service names categories by id, and the epic turns these into names, which
 * adviceOfService compares with the chosen food.
 */
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { getActiveApplianceSeriesVersion } from '@/appliances/state/activeAppliance';
import { httpClients } from '@/services/httpClients';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import { isSameCategory } from '../model/tarNixSuggestions';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions } = refrigeratorSlice;

export const retrieveVisualTarNixProSuggestionsEpic = openApplianceEpic('retrieveVisualTarNixProSuggestionsEpic', {
  on: actions.retrieveVisualTarNixProSuggestions,
  call: (_, categories, state) =>
    httpClients.refrigeratorMicroservice.retrieveVisualTarNixProSuggestions({
      categories,
      seriesVersion: getActiveApplianceSeriesVersion(state),
    }),
  store({ result: { suggestedTemp, categoriesToMove, categoriesInTarNix } }, _, state) {
    const known = foodListsSlice.selectors.getFoodCategoryRefrigerator(state);
    // An id that isn't among the known categories gives undefined, which matches no chosen food
    // later on.
    const nameOf = (id: FoodCategory['id']) => known.find((category) => isSameCategory(category.id, id))?.name;
    // The payload has to be a new object each time, because DrawerVisualZone recognises a fresh
    // answer by its identity.
    return [
      actions.setVisualTarNixProSuggestions({
        suggestedTemp,
        categoriesToMove: categoriesToMove.map(nameOf),
        categoriesInTarNix: categoriesInTarNix.map(nameOf),
      }),
    ];
  },
  loader: 'tarNixSuggestionsLoading',
  failureText: 'retrieveVisualTarNixProSuggestionsEpic:',
});
