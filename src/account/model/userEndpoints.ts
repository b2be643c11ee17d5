import { endpoints, type Body } from '@/services/model/endpoint';
import { get, patch, post, withoutSession, type Done } from '@/services/model/rows';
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

/** The user service. Before the sign-in its errors have the format of the identity service. */
export const userEndpoints = endpoints({
  /** Creates an account that isn't confirmed yet, and the session that the code confirms. */
  registrationRequest: post<(registration: RegistrationRequest) => RegistrationAnswer>('registration', withoutSession),
  /** After it the session's tokens can be requested with the verifier of this challenge. */
  validateRegistration: post<
    (validation: { session_id: string; code: string } & CodeChallenge) => Partial<CiamRefusal>
  >('registration/validate', withoutSession),
  resetPassword: post<(reset: PasswordResetRequest) => PasswordResetAnswer>('password/reset', withoutSession),
  retrieveApplicationProfile: post<(wanted: { context: readonly string[]; language?: string }) => ApplicationProfile>(
    'application-profile',
    withoutSession,
  ),

  retrieveUserProfile: get<() => { user: unknown }>('profile'),
  updateCurrentUserProfile: patch<(profile: { phoneNumber?: string; addressConsent?: boolean }) => Done>('profile'),
  retrieveUserProfiling: get<() => Body<{ payload: unknown }>>('profiling'),
  upsertUserProfiling: post<(profiling: unknown) => Body<{ success: boolean }>>('profiling', { sets: true }),
  removeCompletedActions: post<(completed: { actions: readonly string[] }) => Done>('completed-actions/remove'),
  sendPurchaseProposalFeedback: post<(feedback: Record<string, unknown>) => Done>('purchase-proposal-feedback'),
});
