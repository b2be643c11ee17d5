import { logger } from '@/app/core/logger';
import { addTexts, onSpeak, spokenLanguage } from '@/app/core/translate';
import english from './texts/en.recipes.json';

// The words of recipes come with whatever brings recipes, and not with the home.
// texts: RECIPE.*, RECIPES.*

type Load = () => Promise<{ default: Readonly<Record<string, string>> }>;

/** A language that the cloud serves has its recipes in its own file. */
const packaged: Readonly<Record<string, Load | undefined>> = {
  it: () => import('@/generated/texts/recipes.it.json'),
  fr: () => import('@/generated/texts/recipes.fr.json'),
  pl: () => import('@/generated/texts/recipes.pl.json'),
  es: () => import('@/generated/texts/recipes.es.json'),
};
const loaded = new Set<string>();

/** Adds those of the language on screen. Where they can't be had, recipes stay English. */
export async function loadRecipeTexts() {
  const language = spokenLanguage();
  try {
    const texts = await packaged[language]?.();
    if (texts && !loaded.has(language)) addTexts(texts.default, language);
    loaded.add(language);
  } catch (error) {
    logger.warn('[translations] recipes stay in English', error);
  }
}

addTexts(english);
onSpeak(() => void loadRecipeTexts());
void loadRecipeTexts();
