import { CIAM_ERROR, refusalCode } from './ciamErrors';

/** An error of a form: shown at a field, or separately if it concerns no single field. */
export interface FormProblem {
  field?: 'email' | 'password' | 'code';
  textKey: string;
}

const byCode: Readonly<Record<CIAM_ERROR, FormProblem>> = {
  [CIAM_ERROR.INVALID_CREDENTIALS]: { field: 'password', textKey: 'CIAM.SIGN_IN.WRONG_CREDENTIALS' },
  [CIAM_ERROR.TOO_MANY_ATTEMPTS]: { textKey: 'CIAM.SIGN_IN.TOO_MANY_ATTEMPTS' },
  [CIAM_ERROR.EMAIL_IN_USE]: { field: 'email', textKey: 'CIAM.REGISTRATION.EMAIL_IN_USE' },
  [CIAM_ERROR.WEAK_PASSWORD]: { field: 'password', textKey: 'CIAM.PASSWORD.TOO_WEAK' },
  [CIAM_ERROR.GENERIC_INV_OTP]: { field: 'code', textKey: 'CIAM.OTP.WRONG' },
  [CIAM_ERROR.DATA_REFUSED]: { textKey: 'CIAM.REGISTRATION.REFUSED' },
};

const hadNoAnswer = (failure: unknown) =>
  failure instanceof Error && (failure as { response?: unknown }).response === undefined;

/**
 * Converts an error of the services to a message. Without a response it's a connection problem. `usual` is what a
 * refusal means on this form if it doesn't say so in words that are known.
 */
export function formProblem(failure: unknown, usual?: CIAM_ERROR): FormProblem {
  const code = refusalCode(failure, usual);
  // Only the sign-in asks for a password that the service knows.
  if (code) return byCode[code === 'INVALID_CREDENTIALS' ? (usual ?? code) : code];
  return { textKey: hadNoAnswer(failure) ? 'CIAM.SIGN_IN.NO_ANSWER' : 'CIAM.SIGN_IN.SERVICE_FAILED' };
}
