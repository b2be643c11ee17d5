/*
 * Builds the client for the places service from its endpoint table.
 */
import { defineMicroservice } from '../defineMicroservice';
import { placesEndpoints } from '../model/placesEndpoints';

export const GooglePlacesMicroservice = defineMicroservice({ service: 'places', endpoints: placesEndpoints });
