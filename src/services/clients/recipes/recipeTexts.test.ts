/*
 * Checks that recipe texts change with the language and that English fills the gaps.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { speak, translate } from '@/app/core/translate';
import { loadRecipeTexts } from './recipeTexts';

// This translation has a single key, so the title below has to come from the English texts.
vi.mock('@/generated/texts/recipes.it.json', () => ({ default: { 'RECIPE.LASAGNE.STEP_4': 'Inforna.' } }));

afterEach(() => speak('en', {}));

test('recipes follow the language on screen, and what it lacks is English', async () => {
  speak('it', {});
  await loadRecipeTexts();
  expect([translate('RECIPE.LASAGNE.STEP_4'), translate('RECIPE.2#OV.TITLE')]).toEqual(['Inforna.', 'Lasagne']);

  speak('en', {});
  expect(translate('RECIPE.LASAGNE.STEP_4')).toMatch(/^Bake/);
});
