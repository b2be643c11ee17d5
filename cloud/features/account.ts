/*
 * Connects the sign-in, account and user endpoints to their handlers and adds a person's pending
 * actions to the home modules.
 */
import { authEndpoints } from '@/account/model/authEndpoints';
import { userEndpoints } from '@/account/model/userEndpoints';
import { ciamEndpoints } from '@/services/model/ciamEndpoints';
import { pendingActions } from '../accounts/pendingActions';
import { assistantHandlers } from '../api/assistantHandlers';
import { authHandlers } from '../api/authHandlers';
import { ciamHandlers } from '../api/ciamHandlers';
import { serve } from '../api/Client';
import { userHandlers } from '../api/userHandlers';
import type { Feature } from '../Feature';

/**
 * The assistant's handlers are spread last, so they would win over an auth handler of the same
 * name.
 */
export const feature: Feature = (cloud) => ({
  clients: [
    serve('ciam', ciamEndpoints, ciamHandlers(cloud)),
    serve('auth', authEndpoints, { ...authHandlers, ...assistantHandlers(cloud) }),
    serve('user', userEndpoints, userHandlers(cloud)),
  ],
  homeModules: { pendingActions: ({ person }) => pendingActions(cloud.homes, person) },
});
