import type { AppState } from '@/app/core/AppState';
import { definePoint } from '@/app/core/points';

interface SignOutWarning {
  isDue: (state: AppState) => boolean;
  /** Text keys. */
  title: string;
  description: string;
}

/** What a sign-out would end, so that its person is asked first. */
export const signOutWarnings = definePoint<SignOutWarning>();
