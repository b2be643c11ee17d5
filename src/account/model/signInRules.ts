/*
 * Checks an e-mail address and a password before sending, the address first, and reports one
 * problem at a time.
 */
import type { FormProblem } from './formProblem';

/**
 * Needs a dot after the @, so "ada@kuv" fails.
 */
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export function emailProblem(email: string) {
  if (!email.trim()) return 'CIAM.SIGN_IN.EMPTY_EMAIL';
  return EMAIL.test(email.trim()) ? undefined : 'CIAM.SIGN_IN.NOT_AN_EMAIL';
}

/** What keeps the sign-in from being sent. */
export function missingInSignIn(email: string, password: string): FormProblem | undefined {
  const textKey = emailProblem(email);
  if (textKey) return { field: 'email', textKey };
  return password ? undefined : { field: 'password', textKey: 'CIAM.SIGN_IN.EMPTY_PASSWORD' };
}
