import type { Client } from './defineMicroservice';
import { lazyClient } from './lazyClient';
import type { ciamEndpoints } from './model/ciamEndpoints';

/** One client for each service of the maker's cloud. A client's table is loaded at its first call. */
export const httpClients = {
  ciamMicroservice: lazyClient<Client<typeof ciamEndpoints>>(async () => (await import('./CiamMicroservice')).CiamMicroservice),
};
