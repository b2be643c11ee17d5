import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { FailureView } from '@/app/core/FailureView';
import { logger } from '@/app/core/logger';
import { getStore } from '@/app/core/storeHandle';
import { laterFirstScreen, type FirstScreen } from './findFirstScreen';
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

interface AuthProviderProps {
  /** Loads the first screen. After a failure another call tries again. */
  open: () => Promise<FirstScreen>;
  /**
   * The same with a timeout, after which it resolves with undefined. Until then nothing is rendered, so that the native
   * start logo stays.
   */
  quickly: Promise<FirstScreen | undefined>;
  children: ReactNode;
}

/** What was found at the start counts for the first window only. */
let hasOpened = false;

/** Renders the app's screens only after the first one has been determined. */
export function AuthProvider({ open, quickly, children }: AuthProviderProps) {
  const found = use(quickly);
  const [first, setFirst] = useState(() => (hasOpened ? laterFirstScreen(getStore().getState()) : found));
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const { isLoggedIn } = useAuthActions();

  useEffect(() => {
    if (first) {
      hasOpened = true;
      return void first.afterwards?.();
    }
    open().then(setFirst, (error: unknown) => {
      logger.error('[auth] the app could not be loaded', error);
      setFailedAttempt(attempt);
    });
  }, [first, open, attempt]);

  if (first) return <AuthContext value={{ initialRouteName: first.name, isLoggedIn }}>{children}</AuthContext>;
  if (failedAttempt === attempt) return <FailureView onRetry={() => setAttempt(attempt + 1)} />;
  return <FullScreenLoader isLoading noModal logoOnly />;
}
