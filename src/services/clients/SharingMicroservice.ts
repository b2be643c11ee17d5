/*
 * Builds the client for the sharing service from its endpoint table.
 */
import { defineMicroservice } from '../defineMicroservice';
import { sharingEndpoints } from '../model/sharingEndpoints';

export const SharingMicroservice = defineMicroservice({ service: 'sharing', endpoints: sharingEndpoints });
