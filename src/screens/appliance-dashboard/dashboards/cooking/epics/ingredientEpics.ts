/*
 * Loads the list of ingredients and recognises ingredients in a photo. The list goes to hobsSlice,
 * while the recognised ones go to snapAndCookSlice, along with a flag for success or error.
 */
import { LocalLanguageCode } from '@/app/frame/translations/deviceLanguage';
import { checkTranslationAccuracy } from '@/app/core/translate';
import { httpClients } from '@/services/httpClients';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { cookingEpic } from './cookingEpic';

const { actions } = hobsSlice;
const { actions: snap, selectors: snapped } = snapAndCookSlice;
const client = httpClients.hobsMicroservice;

/** The service may return foods without a translation in the app. Their label is the name from the response. */
function labelOf(name: string) {
  const key = `RECIPE.INGREDIENTS.${name}`;
  return checkTranslationAccuracy(key) ? key : name.toLowerCase();
}

export const ingredientEpics = [
  cookingEpic('retrieveIngredients', {
    on: actions.retrieveIngredients,
    request: 'ingredients',
    call: ({ offset, limit }, { macAddress, applianceType }) =>
      client.getIngredients({ macAddress, applianceType, offset, limit, lang: LocalLanguageCode }),
    // An answer without a payload stores an empty list rather than failing.
    store: ({ payload }) => [actions.storeIngredients(payload?.ingredientsResult ?? [])],
  }),
  cookingEpic('fetchRecognizedIngredientEpic', {
    on: actions.fetchRecognizedIngredient,
    request: 'recognition',
    call: ({ base64 }) => httpClients.snapMicroservice.retrieveRecognizedItem({ image: base64 }),
    store({ payload }, { payload: { uri }, state }) {
      const seen = (payload?.ingredients ?? []).map((id) => ({ id, label: labelOf(id), uri }));
      // Recognising nothing shows the error, although the request itself still ends as done, since
      // nothing is thrown.
      if (seen.length === 0) return [snap.showError(true)];
      // An entry also counts as listed if it was seen under this id but is now kept under another
      // one.
      const isListed = (id: string) =>
        snapped.getIngredients(state).some((known) => known.id === id || known.seenAs === id);
      const fresh = seen.filter(({ id }) => !isListed(id));
      // Success is shown even if every ingredient was listed already and nothing is added.
      return [...fresh.map((ingredient) => snap.storeIngredient(ingredient)), snap.showSuccess(true)];
    },
    onFailure: [snap.showError(true)],
  }),
];
