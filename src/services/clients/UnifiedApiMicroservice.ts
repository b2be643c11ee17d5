import { defineMicroservice } from '../defineMicroservice';
import { unifiedApiEndpoints } from '../model/unifiedApiEndpoints';

export const UnifiedApiMicroservice = defineMicroservice({
  service: 'unifiedApi',
  endpoints: unifiedApiEndpoints,
  async demo(operation) {
    const { unifiedApiDemoAnswers } = await import('./UnifiedApiDemoAnswers');
    // The home does without the cookbook.
    if (operation !== 'retrieveDashboard') return unifiedApiDemoAnswers;
    return (await import('./recipes/recipesDemoAnswers')).withRecipeModules(unifiedApiDemoAnswers);
  },
});
