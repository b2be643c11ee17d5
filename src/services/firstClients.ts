import { lazyClient } from './lazyClient';

/** The clients that the start needs. The table of all is loaded after it. */
export const firstClients = {
  appliancesMicroService: lazyClient(
    async () => (await import('@/appliances/AppliancesMicroservice')).AppliancesMicroservice,
  ),
  ciamMicroservice: lazyClient(async () => (await import('./clients/CiamMicroservice')).CiamMicroservice),
};
