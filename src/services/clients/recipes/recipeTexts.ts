import { addTexts, onSpeak } from '@/app/core/translate';
import { lateTexts } from '../lateTexts';
import english from './texts/en.recipes.json';

// Imported by every module that loads or shows recipes, so that their texts are loaded with it.
// texts: RECIPE.*, RECIPES.*

export const loadRecipeTexts = lateTexts({
  de: () => import('@/generated/texts/recipes.de.json'),
  it: () => import('@/generated/texts/recipes.it.json'),
  fr: () => import('@/generated/texts/recipes.fr.json'),
  pl: () => import('@/generated/texts/recipes.pl.json'),
  es: () => import('@/generated/texts/recipes.es.json'),
});

addTexts(english);
onSpeak(() => void loadRecipeTexts());
void loadRecipeTexts();
