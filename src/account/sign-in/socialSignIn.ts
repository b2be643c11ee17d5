import { firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { watchSession } from '@/app/core/untilSessionEnds';
import { authBrowser } from '@/platform/auth-browser/authBrowser';
import { httpClients } from '@/services/httpClients';
import { completeSignIn } from './completeSignIn';
import { pkceChallenge } from './pkceChallenge';
import { SecureRecord } from '../session/SecureRecord';
import { authSlice, type PkceChallenge } from '../state/authSlice';

/**
 * The PKCE pair, stored while the person is on the other service's page. It proves that the sign-in was started here.
 * It outlives a return to the app without a redirect, since they may only be looking up their password.
 */
const pending = new SecureRecord<PkceChallenge & { at: number }>('kuv.pkce');
const KEPT_MS = 60 * 60 * 1000;
const keep = (pair?: PkceChallenge) =>
  firstValueFrom(pending.store(pair && { ...pair, at: Date.now() }), { defaultValue: undefined });
async function kept(): Promise<PkceChallenge | undefined> {
  const pair = await firstValueFrom(pending.load());
  return pair && Date.now() - pair.at <= KEPT_MS ? pair : undefined;
}

let stopWaiting = () => {};

/** Completes the sign-in that `startSocialSignIn` has started, with the URL of the redirect. */
export const finishSocialSignIn =
  (address: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    stopWaiting();
    // The person has signed in with their password in the meantime.
    if (authSlice.selectors.isLoggedIn(getState())) return;
    const isInSession = watchSession();
    dispatch(authSlice.actions.setAuthLoading(true));
    try {
      const pair = await kept();
      await keep();
      const sessionId = /[?&]session_id=([\w-]+)/.exec(address)?.[1];
      if (!pair || !sessionId) throw new Error('This sign-in did not begin here');
      if (isInSession()) await dispatch(completeSignIn(sessionId, pair.codeVerifier));
    } catch (error) {
      logger.warn('[social sign-in]', error);
      if (!isInSession()) return;
      NavigationService.resetStart(AuthScreen.Ciam, { reason: 'notFinished' });
    }
    dispatch(authSlice.actions.setAuthLoading(false));
  };

/** Signs in or up with an account of another service. False when the service isn't available. */
export const startSocialSignIn =
  (provider: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    stopWaiting();
    const isInSession = watchSession();
    // Android may only bring the former page to the front again, and that one goes with the former pair.
    const pair = (await kept().catch(() => undefined)) ?? (await pkceChallenge());
    const { data } = await firstValueFrom(
      httpClients.ciamMicroservice.socialLogin({
        provider,
        redirect_uri: authBrowser.redirectUri,
        code_challenge: pair.codeChallenge,
        code_challenge_method: 'S256',
      }),
    );
    if (!data.url || !/^https?:/.test(data.url)) return false;
    await keep(pair);
    const address = await authBrowser.open(data.url);
    if (address) await dispatch(finishSocialSignIn(address));
    else stopWaiting = authBrowser.onLateReturn((late) => isInSession() && void dispatch(finishSocialSignIn(late)));
    return true;
  };
