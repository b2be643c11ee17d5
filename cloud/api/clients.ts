import { authEndpoints } from '@/account/model/authEndpoints';
import { userEndpoints } from '@/account/model/userEndpoints';
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { ciamEndpoints } from '@/services/model/ciamEndpoints';
import type { Cloud } from '../Cloud';
import { appliancesHandlers } from './appliancesHandlers';
import { authHandlers } from './authHandlers';
import { ciamHandlers } from './ciamHandlers';
import type { Client } from './createRoutes';
import { userHandlers } from './userHandlers';

/** The app's clients. One more is a line here; what its operations save can be read back even without handlers. */
export const clients = (cloud: Cloud): Client[] => [
  { service: 'ciam', endpoints: ciamEndpoints, handlers: ciamHandlers(cloud) },
  { service: 'auth', endpoints: authEndpoints, handlers: authHandlers },
  { service: 'user', endpoints: userEndpoints, handlers: userHandlers(cloud) },
  { service: 'commands', endpoints: appliancesEndpoints, handlers: appliancesHandlers(cloud) },
];
