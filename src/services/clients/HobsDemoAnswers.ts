import type { DemoAnswers } from '../model/endpoint';
import type { hobsEndpoints } from '../model/hobsEndpoints';
import { demoRecipes, demoRecipesOf } from './demoRecipes';

const all = [...demoRecipes.OV, ...demoRecipes.IH];
const ingredients = ['Potatoes', 'Chicken', 'Rice', 'Tomatoes', 'Eggs'].map((name, id) => ({ id, name }));

export const hobsDemoAnswers: DemoAnswers<typeof hobsEndpoints> = {
  getRecipeDetail: ({ id }) => ({ payload: all.find(({ idRef }) => idRef === id)! }),
  getDailyRecipe: ({ applianceType }) => ({ payload: { recipe: demoRecipesOf(applianceType)[0]! } }),
  sendFilters({ applianceType }) {
    const recipes = demoRecipesOf(applianceType);
    return { total: recipes.length, recipes };
  },
  getFilters: () => ({ courses: ['RECIPES.COURSE.SECOND_COURSE'], difficulties: ['RECIPES.DIFFICULTY.LOW'] }),
  sendIngredients: ({ applianceType }) => ({ payload: { recipes: demoRecipesOf(applianceType) } }),
  getIngredients: () => ({ payload: { ingredientsResult: ingredients } }),
  retriveMainIngredients: () => ({ payload: { mainIngredients: ingredients.slice(0, 3) } }),
  sendCreatedRecipe: ({ data }) => data,
  editCreatedRecipe: ({ data }) => ({ payload: data }),

  /** Coils by cooking zone. */
  retrieveCoilConfiguration: () => ({
    payload: {
      zones: [
        { zone: 1, coils: [1, 2] },
        { zone: 2, coils: [3] },
      ],
    },
  }),
  getGuidedCooking: ({ applianceType, probe }) => ({
    payload: { duration: 45, temperature: 180, ...(applianceType === 'OV' && probe && { coreTemperature: 65 }) },
  }),
  getTolvitasteClusters: () => [{ id: 'bread' }, { id: 'meat' }, { id: 'vegetables' }],
  retrieveTimelapses: () => ({ records: [] }),
};
