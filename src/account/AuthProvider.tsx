import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { LogoLoader } from '@/app/core/LogoLoader';
import { AuthScreen, CoreScreen, Screen } from '@/app/core/Screen';
import { startSession } from '@/app/core/session';
import { demoSlice } from '@/appliances/state/demoSlice';
import { authSlice } from './state/authSlice';
import { useAuthActions } from './useAuthActions';

interface Auth {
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
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { isLoggedIn, getUserInfo, setUserInfo } = useAuthActions();
  const dispatch = useThunkAppDispatch();

  useEffect(() => {
    const decide = async () => {
      const userInfo = isDemoMode ? undefined : await getUserInfo();
      if (isDemoMode || userInfo) {
        if (userInfo) {
          dispatch(authSlice.actions.setUserInfoData(userInfo));
          dispatch(authSlice.actions.setLoggedIn(true));
        }
        await dispatch(startSession());
        return CoreScreen.MyAppliances;
      }
      await setUserInfo(null);
      return AuthScreen.Ciam;
    };
    decide()
      .catch((error: unknown) => {
        logger.warn('[auth] the first screen could not be decided', error);
        return AuthScreen.Ciam;
      })
      .then(setRoute);
    // The decision is taken once, whatever changes later.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  if (!route) return <LogoLoader />;
  return <AuthContext value={{ initialRouteName: route ?? Screen.Ciam, isLoggedIn }}>{children}</AuthContext>;
}
