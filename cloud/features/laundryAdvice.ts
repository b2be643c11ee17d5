/*
 * Answers two laundry questions through clients that other features serve too: advice on a stain,
 * worked out from the request body, and the weights of garments, which are the same for everybody.
 */
import { garmentWeights } from '@/services/clients/garmentWeights';
import { stainAdvice } from '@/services/clients/stainAdvice';
import { configEndpoints } from '@/services/model/configEndpoints';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({
  clients: [
    serve('endpoint', configEndpoints, { retrieveStainsResults: ({ body }) => ({ result: stainAdvice(body) }) }),
    serve('labelInventory', labelInventoryEndpoints, { retrieveWashLoadCapacities: () => garmentWeights }),
  ],
});
