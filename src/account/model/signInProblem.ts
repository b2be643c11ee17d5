import { CIAM_ERROR, type CiamRefusal } from './ciamErrors';

export type SignInField = 'email' | 'password';

/** What went wrong and where it is shown: beside a field, or above the button when no field is to blame. */
export interface SignInProblem {
  field?: SignInField;
  textKey: string;
}

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export const isEmail = (text: string) => EMAIL.test(text.trim());

/** What keeps the form from being sent. */
export function missingInSignIn(email: string, password: string): SignInProblem | undefined {
  if (!email.trim()) return { field: 'email', textKey: 'CIAM.SIGN_IN.EMPTY_EMAIL' };
  if (!isEmail(email)) return { field: 'email', textKey: 'CIAM.SIGN_IN.NOT_AN_EMAIL' };
  if (!password) return { field: 'password', textKey: 'CIAM.SIGN_IN.EMPTY_PASSWORD' };
  return undefined;
}

interface FailedRequest {
  response?: { status: number; data: Partial<CiamRefusal> | null };
}

/** Puts a failed sign-in into words: a refusal by its code, and what never got an answer by its absence. */
export function signInProblem(failure: unknown): SignInProblem {
  const { response } = failure as FailedRequest;
  const code = response?.data?.error?.code;
  if (code === CIAM_ERROR.TOO_MANY_ATTEMPTS) return { textKey: 'CIAM.SIGN_IN.TOO_MANY_ATTEMPTS' };
  if (code === CIAM_ERROR.INVALID_CREDENTIALS || response?.status === 401)
    return { field: 'password', textKey: 'CIAM.SIGN_IN.WRONG_CREDENTIALS' };
  return { textKey: response ? 'CIAM.SIGN_IN.SERVICE_FAILED' : 'CIAM.SIGN_IN.NO_ANSWER' };
}
