import type { DemoAnswers } from '../model/endpoint';
import type { refrigeratorEndpoints } from '../model/refrigeratorEndpoints';

export const refrigeratorDemoAnswers: DemoAnswers<typeof refrigeratorEndpoints> = {
  getSmartDrinkOptions: () => ({
    payload: {
      drinks: ['BEER', 'WHITE_WINE', 'SPARKLING_WINE', 'WATER', 'SOFT_DRINK'],
      containers: ['CAN', 'GLASS_BOTTLE', 'PLASTIC_BOTTLE'],
      /** Centilitres. */
      capacities: [33, 50, 75, 150],
      minutes: 35,
    },
  }),
  retrieveVisualTarNixProSuggestions: ({ categories }) => ({
    result: { suggestedTemp: 0, categoriesToMove: categories.slice(2), categoriesInTarNix: categories.slice(0, 2) },
  }),
};
