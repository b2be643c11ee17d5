/*
 * Holds the state of the account: who is signed in, and how far signing in, signing up or a
 * password reset has come. Screens and thunks dispatch its actions; those declared with `request`
 * carry the input of work done elsewhere, such as in the sign-up epics, which report back through
 * the setters. The session id and the PKCE pair are kept here between two steps, so they must be
 * stored before the step that reads them is dispatched.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { DeviceToken } from '@/services/model/records/DeviceToken';
import type { ApplicationProfile } from '../model/ApplicationProfile';
import type { UserInfo } from '../model/AuthData';
import type { RegistrationForm } from '../model/registrationOf';
import type { PasswordResetRequest } from '../model/userEndpoints';

/** How far a password change has come. */
export const PASSOWORD_CHANGE_PHASE = { REQUEST_SENT: 'REQUEST_SENT', PASSWORD_CHANGED: 'PASSWORD_CHANGED' } as const;
/**
 * Shares its name with the constant above, so one import serves as both value and type.
 */
export type PASSOWORD_CHANGE_PHASE = keyof typeof PASSOWORD_CHANGE_PHASE;

/** The cloud has refused to refresh the session's tokens. */
export type SignOutReason = 'sessionEnded';

/**
 * The two halves of one proof: the challenge is sent when a session is started, the verifier when
 * its tokens are fetched. Always replace them together, since halves of different pairs don't
 * match.
 */
export interface PkceChallenge {
  codeChallenge: string;
  codeVerifier: string;
}

interface AuthSliceState {
  loggedIn: boolean;
  /** The stored session waits for a biometric check. */
  locked: boolean;
  /**
   * One flag for all steps of signing in and up, so whichever step ends last has to reset it.
   */
  loading: boolean;
  biometricPreference: boolean;
  userInfo: UserInfo | null;
  applicationProfile: ApplicationProfile | null;
  applicationProfileError: unknown;
  /**
   * The session that waits for its code, from a registration or from a password sign-in. The
   * latter stores no e-mail address.
   */
  signUp: { sessionId: string; verifyRequired: boolean; email?: string } | null;
  registrationError: unknown;
  validationError: unknown;
  pkceChallenge: PkceChallenge | null;
  otpError: unknown;
  /**
   * Null while no reset is under way, and again after a refused one. The reset form also sets it
   * to null on opening and closing, so that an old result isn't shown.
   */
  passwordChangePhase: PASSOWORD_CHANGE_PHASE | null;
  resetPasswordError: unknown;
  /** The device's push token, once the cloud has it. */
  pushToken: string | null;
  /**
   * Set back to false once the missing answers have been saved, just before the session is
   * entered.
   */
  dataIntegrationRequired: boolean;
  showWelcomeModal: boolean;
  smartHomeLinked: boolean;
}

const initialState: AuthSliceState = {
  loggedIn: false,
  locked: false,
  loading: false,
  biometricPreference: false,
  userInfo: null,
  applicationProfile: null,
  applicationProfileError: null,
  signUp: null,
  registrationError: null,
  validationError: null,
  pkceChallenge: null,
  otpError: null,
  passwordChangePhase: null,
  resetPasswordError: null,
  pushToken: null,
  dataIntegrationRequired: false,
  showWelcomeModal: false,
  smartHomeLinked: false,
};

/**
 * Makes the reducers that do nothing but put their payload into the named field.
 */
const to = settersOf<AuthSliceState>();

/**
 * The signed-in person, and the state of each step of signing in and up. Never persist it, since it contains tokens.
 */
export const authSlice = defineSlice({
  name: 'auth',
  initialState,
  reducers: {
    setLoggedIn: to('loggedIn'),
    setLocked: to('locked'),
    setAuthLoading: to('loading'),
    setBiometricPreference: to('biometricPreference'),
    setUserInfoData: to('userInfo'),
    // A new profile also clears the error of an earlier attempt. The reverse doesn't hold: an
    // error leaves the stored profile in place.
    storeApplicationProfile(state, { payload }: PayloadAction<ApplicationProfile>) {
      state.applicationProfile = payload;
      state.applicationProfileError = null;
    },
    retrieveApplicationProfileError: to('applicationProfileError'),
    // Replaces the whole record, so an address from an earlier registration doesn't survive a
    // later sign-in without one. The `userRegistrationError` of the payload isn't read; the stored
    // error is cleared in any case.
    userRegistrationSuccess(
      state,
      {
        payload: { sessionId, verifyRequired, email },
      }: PayloadAction<{ sessionId: string; verifyRequired: boolean; email?: string; userRegistrationError: null }>,
    ) {
      state.signUp = { sessionId, verifyRequired, email };
      state.registrationError = null;
    },
    /** An error without a payload doesn't overwrite the former one. */
    userRegistrationError(state, { payload }: PayloadAction<unknown>) {
      // With failure F stored, a following undefined or null leaves F, while a response body
      // replaces it. Null therefore can't be used to clear the error; `userRegistrationSuccess`
      // does that.
      state.registrationError = payload ?? state.registrationError;
    },
    validateUserRegistrationError: to('validationError'),
    storePkceChallenge: to('pkceChallenge'),
    setOtpError: to('otpError'),
    resetPasswordChangeStatus: to('passwordChangePhase'),
    resetPasswordError: to('resetPasswordError'),
    storeFirebaseTokenState: to('pushToken'),
    setDataIntegrationRequired: to('dataIntegrationRequired'),
    setShowWelcomeModal: to('showWelcomeModal'),
    setSmartHomeLinked: to('smartHomeLinked'),

    /** Ends the session. If it wasn't the person's choice, the sign-in screen shows the reason. */
    logout: request<SignOutReason | undefined>(),
    initAuthStateMonitor: request(),
    retrieveAuthData: request(),
    retrieveBiometricAuthPreference: request(),
    retrieveFirebaseToken: request(),
    storeFirebaseToken: request<DeviceToken>(),
    retrieveApplicationProfile: request(),
    retrieveAppToken: request<{ sessionId: string; codeVerifier: string }>(),
    resetPassword: request<PasswordResetRequest>(),
    setOtp: request<string>(),
    setUserInfoRemoteMonitoring: request<{ privacyPolicyVersion?: string }>(),
    setUserLanguage: request<string>(),
    updateSalesforceUser: request(),
    userRegistration: request<RegistrationForm>(),
    validateUserRegistration: request<string>(),
  },
  selectors: {
    isLocked: (state) => state.locked,
    isLoggedIn: (state) => state.loggedIn,
    authLoading: (state) => state.loading,
    getBiometricPreference: (state) => state.biometricPreference,
    userInfoData: (state) => state.userInfo,
    getApplicationProfile: (state) => state.applicationProfile,
    getApplicationProfileError: (state) => state.applicationProfileError,
    // Undefined until a registration or sign-in has stored its session, so callers have to check
    // it before they send a code.
    getSessionId: (state) => state.signUp?.sessionId,
    getSignUpEmail: (state) => state.signUp?.email,
    // Returns the stored error itself, not a boolean; null means there is none.
    hasUserRegistrationError: (state) => state.registrationError,
    getValidationError: (state) => state.validationError,
    getPkceChallenge: (state) => state.pkceChallenge,
    // Either a refusal code or a whole error object, depending on what the failed attempt yielded.
    getOtpError: (state) => state.otpError,
    getPasswordChangePhase: (state) => state.passwordChangePhase,
    getResetPasswordError: (state) => state.resetPasswordError,
    isShowWelcomeModal: (state) => state.showWelcomeModal,
    smartHomeLinked: (state) => state.smartHomeLinked,
    getPushToken: (state) => state.pushToken,
  },
});
