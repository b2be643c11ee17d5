import type { PushToken } from './types';

export const pushToken: PushToken = { get: async () => undefined };
