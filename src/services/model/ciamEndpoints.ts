import { userShape, type SignedInUser } from '@/account/model/AuthData';
import type { CiamRefusal } from '@/account/model/ciamErrors';
import { endpoints } from './endpoint';
import { post, withoutSession } from './rows';
import { text } from './shape';

/**
 * The public half of a PKCE pair (RFC 7636, method S256): the challenge. The verifier is only sent to get the tokens.
 */
export interface CodeChallenge {
  code_challenge: string;
  code_challenge_method: 'S256';
}

export interface LoginAnswer {
  session_id: string;
  /**
   * A one-time code was sent by e-mail. The session has no tokens until the code has been confirmed. If the service
   * doesn't tell, a refusal of the tokens does.
   */
  otp_required?: boolean;
}

export interface SessionTokens {
  access_token: string;
  cognito_token: string;
  /** A JWT with the claim `country`. */
  id_token: string;
}

export interface TokenAnswer {
  /** Refreshes the tokens from now on. Without it the id that was sent goes on doing so. */
  session_id?: string;
  tokens: SessionTokens;
  cognito_identity_id: string;
  user: SignedInUser;
  /**
   * The person's CRM account lacks country and consents: the app has to ask for them before it opens the home. If the
   * service doesn't tell, an identity token without a country does.
   */
  data_integration_required?: boolean;
}

export interface RefreshedSession {
  tokens: SessionTokens;
}

const tokens = { access_token: text, cognito_token: text, id_token: text };

/**
 * The identity service. `login` or a sign-up creates a session, which may have to be confirmed by `setOTP`. Its tokens
 * can be requested once, with the PKCE verifier. Errors have a status of 400 or more and a `CiamRefusal` as the body.
 * All these requests are sent without session tokens.
 */
export const ciamEndpoints = endpoints(
  {
    /** Refuses an unknown address as it does a wrong password, and with 429 after too many attempts. */
    login: post<(credentials: { email: string; password: string } & CodeChallenge) => LoginAnswer>('session/login', {
      holds: { session_id: text },
    }),
    /**
     * The URL of another service's sign-in page. It redirects to `redirect_uri` with the parameter `session_id`: a
     * session whose tokens can be requested with the verifier, as after `login`. Other apps may read that address, so
     * this id must be worthless once the tokens were requested: `token` answers with the one that lasts.
     */
    socialLogin:
      post<(wanted: { provider: string; redirect_uri: string } & CodeChallenge) => { url?: string }>('session/social'),
    /** A wrong or expired code is answered with status 200 and `error`. */
    setOTP: post<(code: { otp: string; session_id: string }) => Partial<CiamRefusal>>('session/otp'),
    /** Sends another code for a session that isn't confirmed yet, after a sign-in or a sign-up. */
    resendOTP: post<(session: { session_id: string }) => Partial<CiamRefusal>>('session/otp/resend'),
    /**
     * Status 400 when the verifier doesn't match the challenge, the code is still missing, or the tokens were already
     * requested.
     */
    token: post<(session: { session_id: string; code_verifier: string }) => TokenAnswer>('session/token', {
      holds: { tokens, user: userShape },
    }),
    refreshToken: post<(session: { session_id: string }) => RefreshedSession>('session/refresh', { holds: { tokens } }),
    /** Ends the session permanently: its tokens can no longer be refreshed. */
    endSession: post<(session: { session_id: string }) => unknown>('session/end'),
  },
  withoutSession,
);
