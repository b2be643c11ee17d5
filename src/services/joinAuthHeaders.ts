import type { Headers } from './model/endpoint';

/** The headers with the session's tokens. They are only sent to the configured hosts of the maker's cloud. */
export const joinAuthHeaders = (headers: Headers | null, sfIdToken: string, cognitoIdToken: string): Headers => ({
  ...headers,
  'id-token': sfIdToken,
  'cognito-token': cognitoIdToken,
});
