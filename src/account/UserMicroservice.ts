/*
 * Binds the user endpoints to the service called 'user'.
 */
import { defineMicroservice } from '@/services/defineMicroservice';
import { userEndpoints } from './model/userEndpoints';

export const UserMicroservice = defineMicroservice({ service: 'user', endpoints: userEndpoints });
