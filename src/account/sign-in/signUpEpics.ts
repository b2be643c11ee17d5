/*
 * Runs the requests behind registration, one-time codes, password resets and the application
 * profile, and turns their answers into actions of the auth slice. Registration leaves a session
 * id in the slice. Confirming a code, for a sign-up or a sign-in, reads that id and emits
 * `retrieveAppToken`, whose own epic completes the sign-in. The shared loader is therefore handed
 * from one step to the next, and each failure handler of these steps has to turn it off.
 */
import type { Action } from '@reduxjs/toolkit';
import { concat, defer, firstValueFrom, mergeMap, of } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { userLanguage } from '@/app/frame/model/userLanguage';
import { requestEpic } from '@/app/frame/requestEpic';
import { locale } from '@/platform/locale/locale';
import { httpClients } from '@/services/httpClients';
import { HttpService } from '@/services/HttpService';
import { completeSignIn } from './completeSignIn';
import { CIAM_ERROR, isRefusal, refusalCode } from '../model/ciamErrors';
import { registrationOf } from '../model/registrationOf';
import { pkceChallenge } from './pkceChallenge';
import { unfinishedSignUp } from '../session/unfinishedSignUp';
import { authSlice, PASSOWORD_CHANGE_PHASE } from '../state/authSlice';

const { actions, selectors } = authSlice;
const { userMicroservice, ciamMicroservice } = httpClients;

/** The body of a refusal, if there was one. That of any other failure would pass for a refusal. */
const answerOf = (failure: unknown) =>
  isRefusal(failure) ? (failure as { response?: { data?: unknown } }).response?.data : undefined;

const userRegistrationEpic = requestEpic('userRegistration', {
  on: actions.userRegistration,
  order: 'inTurn',
  loader: actions.setAuthLoading,
  call: (form) => userMicroservice.registrationRequest(registrationOf(form)),
  store({ error, session_id: sessionId }, { email }) {
    // An answer that arrives normally can still carry an error, and then no session id is kept.
    if (error) return actions.userRegistrationError(error);
    unfinishedSignUp.keep({ sessionId, email });
    return actions.userRegistrationSuccess({ sessionId, email, verifyRequired: true, userRegistrationError: null });
  },
  failureText: '[USER REGISTRATION ERROR]',
  // The first action stores the failure itself, the second replaces it with the body of the
  // refusal. After a lost connection `answerOf` gives undefined, which the reducer ignores, so the
  // failure stays.
  onFailure: (failure) => [actions.userRegistrationError(failure), actions.userRegistrationError(answerOf(failure))],
});

/**
 * One step of the sign-in, dropped when the demo is opened. The loader stays on until the last step has ended, or one
 * has failed.
 */
const step = (work: () => Promise<readonly Action[]>) =>
  untilSessionEnds(concat(of(actions.setAuthLoading(true)), defer(work).pipe(mergeMap((next) => next))));

/** Confirms a sign-up with the code that came by e-mail. */
const validateUserRegistrationEpic = defineEpic(
  'validateUserRegistration',
  actions.validateUserRegistration,
  'inTurn',
  ({ payload: code }, state) =>
    step(async () => {
      const sessionId = selectors.getSessionId(state);
      if (!sessionId || !code) throw new Error('No sessionId or not optCode');
      // A new pair is made here because registration sent no challenge. The tokens asked for next
      // need the verifier of exactly this pair.
      const pair = await pkceChallenge();
      const { data } = await firstValueFrom(
        userMicroservice.validateRegistration({
          session_id: sessionId,
          code,
          code_challenge: pair.codeChallenge,
          code_challenge_method: 'S256',
        }),
      );
      if (!data) throw new Error('Unexpected response type');
      // Thrown so that an error inside the answer takes the same path as a failed request:
      // `onFailure` stores it and ends the loading state.
      if (data.error) throw data.error;
      // The loader isn't turned off here, since `retrieveAppToken` starts another step that still
      // needs it.
      return [
        actions.storePkceChallenge(pair),
        actions.retrieveAppToken({ sessionId, codeVerifier: pair.codeVerifier }),
        actions.updateSalesforceUser(),
      ];
    }),
  {
    failureText: '[VALIDATE USER REGISTRATION ERROR]',
    onFailure: (error) => [actions.validateUserRegistrationError(error), actions.setAuthLoading(false)],
  },
);

/** Confirms a sign-in with the code that came by e-mail. */
const setOtpEpic = defineEpic(
  'setOtp',
  actions.setOtp,
  'inTurn',
  ({ payload: otp }, state) =>
    step(async () => {
      const sessionId = selectors.getSessionId(state);
      // A missing session id or an empty code is reported like a wrong code, without sending a
      // request.
      if (!sessionId || !otp) throw new Error(CIAM_ERROR.GENERIC_INV_OTP);
      const { data } = await firstValueFrom(ciamMicroservice.setOTP({ otp, session_id: sessionId }));
      if (data?.error) throw data.error;
      // This is the verifier that `signIn` stored before it opened the code screen. It has to
      // match the challenge sent with the login, so no new pair may be created here.
      const codeVerifier = selectors.getPkceChallenge(state)?.codeVerifier ?? '';
      // Clears the error of an earlier attempt before the tokens are loaded.
      return [actions.setOtpError(null), actions.retrieveAppToken({ sessionId, codeVerifier })];
    }),
  {
    failureText: '[SET OTP ERROR]',
    // Stores the code of the refusal where `refusalCode` finds one, and otherwise the error
    // itself.
    onFailure: (error) => [
      actions.setOtpError(refusalCode(error, CIAM_ERROR.GENERIC_INV_OTP) ?? error),
      actions.setAuthLoading(false),
    ],
  },
);

/** The code can only be used once: if the tokens can't be loaded, the person has to sign in again. */
const retrieveTokenEpic = defineEpic(
  'retrieveToken',
  actions.retrieveAppToken,
  'latest',
  ({ payload: { sessionId, codeVerifier } }) =>
    step(async () => {
      // `completeSignIn` is a thunk, so it is dispatched on the store and awaited instead of being
      // emitted as an action. Only when it has ended does the loader go off.
      await getStore().dispatch(completeSignIn(sessionId, codeVerifier));
      return [actions.setAuthLoading(false)];
    }),
  {
    failureText: '[RETRIEVE TOKEN ERROR]',
    onFailure: () => {
      NavigationService.resetStart(AuthScreen.Ciam, { reason: 'notFinished' });
      return [actions.setAuthLoading(false)];
    },
  },
);

const resetPasswordEpic = requestEpic('resetPassword', {
  on: actions.resetPassword,
  order: 'inTurn',
  loader: actions.setAuthLoading,
  call: (reset) => userMicroservice.resetPassword(reset),
  // The answer decides the phase: with an `otp` in it, the request was merely accepted and the
  // code is still to come (REQUEST_SENT); without one, the password has been changed. An error
  // resets the phase to null, so an earlier success can't remain beside it.
  store: ({ error, otp }) =>
    error
      ? [actions.resetPasswordChangeStatus(null), actions.resetPasswordError(error)]
      : actions.resetPasswordChangeStatus(
          otp ? PASSOWORD_CHANGE_PHASE.REQUEST_SENT : PASSOWORD_CHANGE_PHASE.PASSWORD_CHANGED,
        ),
  failureText: '[RESET PASSWORD ERROR]',
  // Prefers the service's own answer, and falls back to the failure when there was no refusal or
  // it had no body.
  onFailure: (failure) => [
    actions.resetPasswordChangeStatus(null),
    actions.resetPasswordError(answerOf(failure) ?? failure),
  ],
});

const retrieveApplicationProfileEpic = requestEpic('retrieveApplicationProfile', {
  on: actions.retrieveApplicationProfile,
  order: 'inTurn',
  call: () => {
    // The language set in the app comes first, the device's is used if there is none. The table's
    // keys are in upper case, so "it" is looked up as "IT".
    const language = HttpService.getInstance().getLocalLanguage() || locale.language();
    return userMicroservice.retrieveApplicationProfile({
      context: ['signup', 'policies', 'countries'],
      language: userLanguage[language.toUpperCase()],
    });
  },
  store: (profile) => {
    if (!profile) throw new Error('No application profile found');
    return actions.storeApplicationProfile(profile);
  },
  failureText: '[RETRIEVE APPLICATION PROFILE ERROR]',
  onFailure: (error) => [actions.retrieveApplicationProfileError(error)],
});

/** The requests for the sign-up, one-time codes and forgotten passwords. */
export const signUpEpics = [
  userRegistrationEpic,
  validateUserRegistrationEpic,
  setOtpEpic,
  retrieveTokenEpic,
  resetPasswordEpic,
  retrieveApplicationProfileEpic,
];
