import { defineMicroservice } from '../defineMicroservice';
import { unifiedApiEndpoints } from '../model/unifiedApiEndpoints';

export const UnifiedApiMicroservice = defineMicroservice({
  service: 'unifiedApi',
  endpoints: unifiedApiEndpoints,
  async demo(operation) {
    const { unifiedApiDemoAnswers } = await import('./UnifiedApiDemoAnswers');
    // The home's response doesn't need the recipes, so their code isn't loaded for it.
    if (operation !== 'retrieveDashboard') return unifiedApiDemoAnswers;
    return (await import('./recipes/recipesDemoAnswers')).withRecipeModules(unifiedApiDemoAnswers);
  },
});
