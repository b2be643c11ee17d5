/*
 * Checks that changes to the demo's recipes reach the dashboard and vanish when the session ends.
 */
import { expect, test } from 'vitest';
import { Service } from '@/app/core/Service';
import { unifiedApiDemoAnswers } from '../UnifiedApiDemoAnswers';
import { recipesDemoAnswers as demo, withRecipeModules } from './recipesDemoAnswers';

const hob = { macAddress: 'hob', applianceType: 'IH' };
/**
 * Serialised, so that one pattern can search both modules and two states can be compared as text.
 */
const dashboard = () =>
  JSON.stringify(
    withRecipeModules(unifiedApiDemoAnswers).retrieveDashboard?.({
      ...hob,
      modules: ['favoriteRecipes', 'userRecipes'],
    }),
  );

test('the demo keeps hearts and own recipes for one visit, and not for the next', () => {
  const first = dashboard();
  demo.sendIsFavourite?.({ ...hob, recipeId: '16#IH' });
  demo.sendCreatedRecipe?.({ ...hob, data: { ...hob, recipeName: 'Plum jam', steps: [] } });
  expect(first).not.toMatch(/16#IH|Plum jam/);
  expect(dashboard()).toMatch(/16#IH.*Plum jam/);

  // Ends the visit; the next dashboard is read from a newly filled box.
  Service.destroyServices();
  expect(dashboard()).toBe(first);
});
