/*
 * Answers the refrigerator service's calls in the demo from the drink table and the TarNix advice.
 */
import type { DemoAnswers } from '../model/endpoint';
import type { refrigeratorEndpoints } from '../model/refrigeratorEndpoints';
import { drinkTable } from './drinkTable';
import { tarNixAdvice } from './tarNixTable';

export const refrigeratorDemoAnswers: DemoAnswers<typeof refrigeratorEndpoints> = {
  getSmartDrinkOptions: (where) => ({ payload: drinkTable(where) }),
  // This answer is under result, not payload.
  retrieveVisualTarNixProSuggestions: ({ categories }) => ({ result: tarNixAdvice(categories) }),
};
