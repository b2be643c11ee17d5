import { CIAM_ERROR, refusalCode } from './ciamErrors';

export interface FormProblem {
  /** The field that it concerns; without one it concerns the whole form. */
  field?: 'email' | 'password' | 'code';
  textKey: string;
}

const wasAnswered = (failure: unknown) =>
  !(failure instanceof Error) || (failure as { response?: unknown }).response !== undefined;

const byCode: Partial<Record<CIAM_ERROR, FormProblem>> = {
  [CIAM_ERROR.EMAIL_IN_USE]: { field: 'email', textKey: 'CIAM.REGISTRATION.EMAIL_IN_USE' },
  [CIAM_ERROR.WEAK_PASSWORD]: { field: 'password', textKey: 'CIAM.PASSWORD.TOO_WEAK' },
  [CIAM_ERROR.GENERIC_INV_OTP]: { field: 'code', textKey: 'CIAM.OTP.WRONG' },
  [CIAM_ERROR.TOO_MANY_ATTEMPTS]: { textKey: 'CIAM.SIGN_IN.TOO_MANY_ATTEMPTS' },
};

/** Puts what the services refuse into words. What they didn't answer at all is a matter of the connection. */
export function formProblem(failure: unknown): FormProblem | undefined {
  if (failure == null) return undefined;
  const code = refusalCode(failure);
  if (code && byCode[code]) return byCode[code];
  return { textKey: wasAnswered(failure) ? 'CIAM.SIGN_IN.SERVICE_FAILED' : 'CIAM.SIGN_IN.NO_ANSWER' };
}
