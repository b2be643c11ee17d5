/*
 * Answers refrigerator requests from demo data, except the drink options, which are worked out
 * from the request's body.
 */
import { drinkTable } from '@/services/clients/drinkTable';
import { refrigeratorDemoAnswers } from '@/services/clients/RefrigeratorDemoAnswers';
import { refrigeratorEndpoints } from '@/services/model/refrigeratorEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({
  clients: [
    serve(
      'refrigerator',
      refrigeratorEndpoints,
      { getSmartDrinkOptions: ({ body }) => ({ payload: drinkTable(body) }) },
      refrigeratorDemoAnswers,
    ),
  ],
});
