/*
 * Builds the client for the dosivant service from its endpoint table.
 */
import { defineMicroservice } from '../defineMicroservice';
import { dosivantEndpoints } from '../model/dosivantEndpoints';

export const DosivantMicroservice = defineMicroservice({ service: 'dosivant', endpoints: dosivantEndpoints });
