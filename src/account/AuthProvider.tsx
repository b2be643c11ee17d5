/*
 * Restores the stored session at the start and holds the children back until the first route is
 * known. The first effect calls start, which runs decide and, outside the demo mode,
 * restoreSession. A session that can't be restored only leads to the sign-in, whereas a failing
 * startSession shows the failure view, whose retry decides again.
 */
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { firstValueFrom } from 'rxjs';
import { clearRedux } from '@/app/core/clearRedux';
import { FailureView } from '@/app/core/FailureView';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { AuthScreen, CoreScreen } from '@/app/core/Screen';
import { startSession } from '@/app/core/session';
import { demoSlice } from '@/appliances/state/demoSlice';
import { authBrowser } from '@/platform/auth-browser/authBrowser';
import { otherTabs } from '@/platform/other-tabs/otherTabs';
import { AuthDataService } from './AuthDataService';
import { forgetLeftovers, leaveSession } from './leaveSession';
import { mayEnter } from './settings/biometricPreference';
import { authSlice } from './state/authSlice';
import { useAuthActions } from './useAuthActions';

interface Auth {
  /**
   * Stays as it was decided at the start, while isLoggedIn follows the later sign-ins and
   * sign-outs.
   */
  initialRouteName: string;
  isLoggedIn: boolean;
}

const AuthContext = createContext<Auth | undefined>(undefined);

export function useAuth(): Auth {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth must be used within an AuthProvider');
  return auth;
}

/** Decides once, before any screen, whether the app opens at the appliances or at the sign-in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [route, setRoute] = useState<string>();
  const [failed, setFailed] = useState(false);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { isLoggedIn, getUserInfo } = useAuthActions();
  const dispatch = useThunkAppDispatch();

  /** Brings a stored session back. A person without tokens, or tokens without a person, are nobody. */
  const restoreSession = async () => {
    const userInfo = await getUserInfo();
    const authData = await firstValueFrom(AuthDataService.getInstance().retrieveAuthDataFromStorage());
    if (!userInfo || !authData) {
      dispatch(clearRedux());
      const returned = authBrowser.takeReturn();
      // Not awaited, so the sign-in screen opens at once and the return from the browser is worked
      // off behind it.
      if (returned) void import('./socialSignIn').then((social) => dispatch(social.finishSocialSignIn(returned)));
      else void forgetLeftovers();
      return false;
    }
    // Asked before anything of the person is put into the store.
    if (!(await mayEnter())) {
      // Perhaps somebody else. Its owner signs in again, with the password.
      await dispatch(leaveSession());
      return false;
    }
    // The person goes in first, so whoever reacts to the logged-in flag finds them there.
    dispatch(authSlice.actions.setUserInfoData(userInfo));
    dispatch(authSlice.actions.setLoggedIn(true));
    return true;
  };

  const decide = async () => {
    const isIn =
      isDemoMode ||
      (await restoreSession().catch((error: unknown) => {
        logger.warn('[auth] the stored session is not readable', error);
        return false;
      }));
    // Awaited before the route is set, so no child is rendered until the session has started.
    if (isIn) await dispatch(startSession());
    return isIn ? CoreScreen.MyAppliances : AuthScreen.Ciam;
  };

  const start = () =>
    decide().then(setRoute, (error: unknown) => {
      logger.error('[auth] the app could not be loaded', error);
      setFailed(true);
    });

  const retry = () => {
    // The route is still undefined here, so the loader is shown again during the new attempt.
    setFailed(false);
    void start();
  };

  useEffect(() => {
    otherTabs.follow();
    void start();
    // The decision is taken once, whatever changes later.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  if (failed) return <FailureView onRetry={retry} />;
  if (!route) return <FullScreenLoader isLoading noModal logoOnly />;
  return <AuthContext value={{ initialRouteName: route, isLoggedIn }}>{children}</AuthContext>;
}
