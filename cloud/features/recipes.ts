import { hobsDemoAnswers } from '@/services/clients/HobsDemoAnswers';
import { hobsEndpoints } from '@/services/model/hobsEndpoints';
import { merged, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof hobsEndpoints> = {
  sendCreatedRecipe: ({ person, address, body }) => person.records.add(address, body),
  editCreatedRecipe: merged(),
  getCustomisedHabitDurations: saved(''),
};

export const feature: Feature = () => ({
  clients: [serve('recipes', hobsEndpoints, handlers, hobsDemoAnswers)],
  dashboardModules: {
    jollyFunction: ({ person, body }) => person.records.read(`api/recipes/${body.macAddress}/jolly-function`),
    userRecipes: ({ person, body }) => ({
      recipesWithSeriesVersion: person.records.list(`api/recipes/user-recipes/${body.applianceType}`),
    }),
  },
});
