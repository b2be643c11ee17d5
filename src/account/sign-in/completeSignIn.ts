/*
 * Turns a confirmed session into a signed-in app: it exchanges session id and verifier for tokens,
 * shapes the answer into auth data and user info, and then either enters the session or opens the
 * form for the missing details. The steps run strictly one after another, and a session that ended
 * during the request stops them before anything is taken over.
 */
import { firstValueFrom } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { watchSession } from '@/app/core/untilSessionEnds';
import { firstClients } from '@/services/firstClients';
import type { TokenAnswer } from '@/services/model/ciamEndpoints';
import { AuthDataService } from '../session/AuthDataService';
import { enterSession } from '../session/enterSession';
import { takeOverLocked } from '../session/lockedSession';
import { unfinishedSignUp } from '../session/unfinishedSignUp';
import type { AuthData, UserInfo } from '../model/AuthData';
import { claimsOfToken } from '../model/claimsOfToken';
import { authSlice } from '../state/authSlice';

/**
 * The id from the answer wins. If the answer has none, or an empty one, the id that was sent is
 * kept.
 */
const authDataOf = (sentId: string, { session_id, tokens, user, cognito_identity_id }: TokenAnswer): AuthData => ({
  sessionId: session_id || sentId,
  sfIdToken: tokens.id_token,
  cognitoIdToken: tokens.cognito_token,
  cognitoIdentityId: cognito_identity_id,
  sfAccessToken: tokens.access_token,
  sfUserId: user.sfUserId,
  sfPersonAccountId: user.sfPersonAccountId,
});

const userInfoOf = ({ tokens, user, cognito_identity_id }: TokenAnswer): UserInfo => ({
  ...user,
  cognitoIdentityId: cognito_identity_id,
  sfAccessToken: tokens.access_token,
});

/**
 * Requests the tokens of a confirmed session. If the account lacks country and consents, the form for them is opened
 * first, and completes the sign-in.
 */
export const completeSignIn =
  (sessionId: string, codeVerifier: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Has to start before the request, since it can only report an end that comes after this
    // point.
    const isInSession = watchSession();
    unfinishedSignUp.forget();
    const { data } = await firstValueFrom(
      firstClients.ciamMicroservice.token({ session_id: sessionId, code_verifier: codeVerifier }),
    );
    // The demo may have been opened in the meantime.
    if (!isInSession()) return;
    const authData = authDataOf(sessionId, data);
    const userInfo = userInfoOf(data);
    await dispatch(takeOverLocked(userInfo));
    // The word of the service comes first: `false` enters the session even without a country. If
    // it says nothing, the token decides: with the country `DE` the session is entered, without
    // one the form opens.
    if (!(data.data_integration_required ?? !claimsOfToken(authData.sfIdToken).country)) {
      // The auth data are stored before the session is entered. The default value matters because
      // `firstValueFrom` rejects when a stream completes without a value.
      await firstValueFrom(AuthDataService.getInstance().updateAuthData(authData), { defaultValue: undefined });
      return dispatch(enterSession(userInfo));
    }
    // Nothing is stored on this path: both sets of data travel with the route to the form.
    dispatch(authSlice.actions.setDataIntegrationRequired(true));
    NavigationService.navigate(AuthScreen.DataIntegration, {
      updateAuthDataPayload: authData,
      userInfoDataPayload: userInfo,
    });
  };
