/*
 * Exchanges an address and password for a session id, and trades that id for tokens through
 * `completeSignIn`. A fresh PKCE pair ties the two halves together: the challenge goes out with
 * the login, the verifier follows later. If a code is needed first, the pair and the id are left
 * in the auth slice, where the code screen's step picks them up.
 */
import { firstValueFrom } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { bringSubsystems } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { watchSession } from '@/app/core/untilSessionEnds';
import { firstClients } from '@/services/firstClients';
import { refusalCode } from '../model/ciamErrors';
import { completeSignIn } from './completeSignIn';
import { pkceChallenge } from './pkceChallenge';
import { authSlice } from '../state/authSlice';

/** Signs in with e-mail and password. If the service requires a one-time code, the code screen continues. */
export const signIn =
  (email: string, password: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Must be taken before the first await, so that a session change during the login is noticed
    // below.
    const isInSession = watchSession();
    const pair = await pkceChallenge();
    const credentials = {
      email,
      password,
      code_challenge: pair.codeChallenge,
      code_challenge_method: 'S256',
    } as const;
    // Loads the home's code in parallel.
    const [{ data }] = await Promise.all([
      firstValueFrom(firstClients.ciamMicroservice.login(credentials)),
      bringSubsystems(),
    ]);
    if (!isInSession()) return;
    if (!data.otp_required) {
      try {
        return await dispatch(completeSignIn(data.session_id, pair.codeVerifier));
      } catch (failure) {
        // An `otp_required` that is absent, not false, leaves the question open. The tokens are
        // then tried first, and only a refusal with this code leads on to the code screen; after
        // an explicit false, every failure reaches the caller.
        const wantsCode = refusalCode(failure, 'GENERIC_INV_OTP') === 'GENERIC_INV_OTP';
        if (data.otp_required === false || !wantsCode) throw failure;
      }
    }
    // Stored before navigating, because `setOtp` later reads both the verifier and the session id
    // from the slice.
    dispatch(authSlice.actions.storePkceChallenge(pair));
    dispatch(
      authSlice.actions.userRegistrationSuccess({
        sessionId: data.session_id,
        verifyRequired: true,
        userRegistrationError: null,
      }),
    );
    NavigationService.navigate(AuthScreen.OTP);
  };
