import { LocalLanguageCode } from '@/app/frame/translations/deviceLanguage';
import { checkTranslationAccuracy } from '@/app/core/translate';
import { httpClients } from '@/services/httpClients';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { cookingEpic } from './cookingEpic';
import { hobLoader } from './hobLoader';

const { actions } = hobsSlice;
const { actions: snap, selectors: snapped } = snapAndCookSlice;
const client = httpClients.hobsMicroservice;

/** The service may know foods for which the app has no text: they go by its word. */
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
    store: ({ payload }) => [actions.storeIngredients(payload?.ingredientsResult ?? [])],
  }),
  cookingEpic('storeMainIngredientEpic', {
    on: actions.retriveMainIngredients,
    request: 'mainIngredients',
    call: (wanted) => client.retriveMainIngredients(wanted),
    store: ({ payload }) => [actions.storeMainIngredients(payload.mainIngredients)],
  }),
  cookingEpic('sendIngredientsEpic', {
    on: actions.sendIngredients,
    request: 'recipesWithIngredients',
    loader: hobLoader('RECIPE_FILTER'),
    failureText: 'error send-ingredients.epic',
    call: ({ brand, ...wanted }) => client.sendIngredients({ ...wanted, applianceType: 'OV', brand: brand || 'pelva' }),
    store: ({ payload }) => [actions.storeRecipeWithIngredient(payload?.recipes ?? [])],
  }),
  cookingEpic('fetchRecognizedIngredientEpic', {
    on: actions.fetchRecognizedIngredient,
    request: 'recognition',
    call: ({ base64 }) => httpClients.snapMicroservice.retrieveRecognizedItem({ image: base64 }),
    store({ payload }, { payload: { uri }, state }) {
      const seen = (payload?.ingredients ?? []).map((id) => ({ id, label: labelOf(id), uri }));
      if (seen.length === 0) return [snap.showError(true)];
      const fresh = seen.filter(({ id }) => !snapped.getIngredients(state).some((known) => known.id === id));
      return [...fresh.map((ingredient) => snap.storeIngredient(ingredient)), snap.showSuccess(true)];
    },
    onFailure: [snap.showError(true)],
  }),
];
