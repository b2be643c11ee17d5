import type { AuthClient } from '@/account/AuthMicroservice';
import type { userEndpoints } from '@/account/model/userEndpoints';
import type { AppliancesClient } from '@/appliances/AppliancesMicroservice';
import type { Client } from './defineMicroservice';
import { lazyClient } from './lazyClient';
import type { ciamEndpoints } from './model/ciamEndpoints';

/** One client for each service of the maker's cloud. A client's table is loaded at its first call. */
export const httpClients = {
  appliancesMicroService: lazyClient<AppliancesClient>(
    async () => (await import('@/appliances/AppliancesMicroservice')).AppliancesMicroservice,
  ),
  ciamMicroservice: lazyClient<Client<typeof ciamEndpoints>>(
    async () => (await import('./CiamMicroservice')).CiamMicroservice,
  ),
  authMicroservice: lazyClient<AuthClient>(async () => (await import('@/account/AuthMicroservice')).AuthMicroservice),
  userMicroservice: lazyClient<Client<typeof userEndpoints>>(
    async () => (await import('@/account/UserMicroservice')).UserMicroservice,
  ),
};
