import type { DemoAnswers } from '../model/endpoint';
import type { hobsEndpoints } from '../model/hobsEndpoints';
import { guidedAnswer } from './guided/guidedAnswer';

/** All except recipes, whose demo responses are in `recipes`. */
export const hobsDemoAnswers: DemoAnswers<typeof hobsEndpoints> = {
  getGuidedCooking: (request) => ({ payload: guidedAnswer(request) }),
};
