/*
 * Builds the client for the dishwasher service from its endpoint table.
 */
import { defineMicroservice } from '../defineMicroservice';
import { dishwasherEndpoints } from '../model/dishwasherEndpoints';

export const DishwasherMicroservice = defineMicroservice({ service: 'dishwasher', endpoints: dishwasherEndpoints });
