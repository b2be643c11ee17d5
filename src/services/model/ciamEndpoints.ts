import { as, endpoints } from './endpoint';

export interface RefreshedSession {
  tokens: { access_token: string; cognito_token: string; id_token: string };
}

/** The identity-session service. These calls are what a session comes from, so they go without one. */
export const ciamEndpoints = endpoints({
  refreshToken: {
    method: 'POST',
    path: 'session/refresh',
    request: (session: { session_id: string }) => ({ body: session }),
    answer: as<RefreshedSession>(),
    authenticate: false,
  },
  setOTP: {
    method: 'POST',
    path: 'session/otp',
    request: (code: { otp: string; session_id: string }) => ({ body: code }),
    answer: as<{ error?: unknown }>(),
    authenticate: false,
  },
});
