/*
 * Defines the ciam client from its endpoints alone, without demo answers.
 */
import { defineMicroservice } from '../defineMicroservice';
import { ciamEndpoints } from '../model/ciamEndpoints';

export const CiamMicroservice = defineMicroservice({ service: 'ciam', endpoints: ciamEndpoints });
