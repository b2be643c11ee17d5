/*
 * In browsers there is no token to get, revoke or listen for.
 */
import type { PushToken } from './types';

export const pushToken: PushToken = {
  isPossible: false,
  get: async () => undefined,
  revoke: async () => {},
  subscribe: () => () => {},
};
