import { as, endpoints, type Body } from '@/services/model/endpoint';
import type { CodeChallenge } from '@/services/model/ciamEndpoints';
import type { ApplicationProfile } from './ApplicationProfile';
import type { CiamRefusal } from './ciamErrors';

export interface RegistrationRequest {
  userdata: { email: string; name: string; surname: string; phonenumber: string; country: string };
  password: string;
  policies: { privacyThirdParties: boolean; marketingJXBPersonal: boolean; conditionOfUse?: string };
  preferredMFA: 'email';
}

export interface RegistrationAnswer extends Partial<CiamRefusal> {
  session_id: string;
  verify_required: boolean;
}

/** Sent twice: first without a code, which triggers the e-mail, and then with it. */
export interface PasswordResetRequest {
  email: string;
  password: string;
  otp?: string;
}

export interface PasswordResetAnswer extends Partial<CiamRefusal> {
  /**
   * A code was sent, and the password isn't changed yet. Also true for an unknown address, to not reveal which
   * addresses have an account.
   */
  otp?: boolean;
}

const withoutSession = { service: 'user', authenticate: false } as const;

/** The user service. Before the sign-in its errors have the format of the identity service. */
export const userEndpoints = endpoints({
  /** Creates an account that isn't confirmed yet, and the session that the code confirms. */
  registrationRequest: {
    ...withoutSession,
    method: 'POST',
    path: 'registration',
    request: (registration: RegistrationRequest) => ({ body: registration }),
    answer: as<RegistrationAnswer>(),
  },
  /** After it the session's tokens can be requested with the verifier of this challenge. */
  validateRegistration: {
    ...withoutSession,
    method: 'POST',
    path: 'registration/validate',
    request: (validation: { session_id: string; code: string } & CodeChallenge) => ({ body: validation }),
    answer: as<Partial<CiamRefusal>>(),
  },
  resetPassword: {
    ...withoutSession,
    method: 'POST',
    path: 'password/reset',
    request: (reset: PasswordResetRequest) => ({ body: reset }),
    answer: as<PasswordResetAnswer>(),
  },
  retrieveApplicationProfile: {
    ...withoutSession,
    method: 'POST',
    path: 'application-profile',
    request: (wanted: { context: readonly string[]; language?: string }) => ({ body: wanted }),
    answer: as<ApplicationProfile>(),
  },

  retrieveUserProfile: { method: 'GET', path: 'profile', answer: as<{ user: unknown }>() },
  updateCurrentUserProfile: {
    method: 'PATCH',
    path: 'profile',
    request: (profile: { phoneNumber?: string; addressConsent?: boolean }) => ({ body: profile }),
  },
  retrieveUserProfiling: { method: 'GET', path: 'profiling', answer: as<Body<{ payload: unknown }>>() },
  upsertUserProfiling: {
    method: 'POST',
    path: 'profiling',
    request: (profiling: unknown) => ({ body: profiling }),
    answer: as<Body<{ success: boolean }>>(),
    sets: true,
  },
  removeCompletedActions: {
    method: 'POST',
    path: 'completed-actions/remove',
    request: (completed: { actions: readonly string[] }) => ({ body: completed }),
  },
  sendPurchaseProposalFeedback: {
    method: 'POST',
    path: 'purchase-proposal-feedback',
    request: (feedback: Record<string, unknown>) => ({ body: feedback }),
  },
});
