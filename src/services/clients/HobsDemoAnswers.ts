import type { DemoAnswers } from '../model/endpoint';
import type { hobsEndpoints } from '../model/hobsEndpoints';
import { guidedAnswer } from './guided/guidedAnswer';

/** What isn't a recipe: those have answers of their own. */
export const hobsDemoAnswers: DemoAnswers<typeof hobsEndpoints> = {
  getGuidedCooking: (request) => ({ payload: guidedAnswer(request) }),
};
