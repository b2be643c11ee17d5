/** The error codes of the identity service for which the screens have texts. */
export const CIAM_ERROR = {
  /** A one-time code that is wrong, outdated or missing. */
  GENERIC_INV_OTP: 'GENERIC_INV_OTP',
  INVALID_CREDENTIALS: 'INVALID_CREDENTIALS',
  TOO_MANY_ATTEMPTS: 'TOO_MANY_ATTEMPTS',
  EMAIL_IN_USE: 'EMAIL_IN_USE',
  WEAK_PASSWORD: 'WEAK_PASSWORD',
} as const;

export type CIAM_ERROR = keyof typeof CIAM_ERROR;

/** The body of a refusal, whatever its status. */
export interface CiamRefusal {
  error: { code: CIAM_ERROR; message?: string };
}

interface AnyFailure {
  code?: unknown;
  message?: unknown;
  error?: AnyFailure;
  response?: { data?: AnyFailure | null };
}

/**
 * Extracts the error code from any form of an error: the code itself, an error record, a response body, a failed
 * request.
 */
export function refusalCode(failure: unknown): CIAM_ERROR | undefined {
  if (typeof failure === 'string') return Object.hasOwn(CIAM_ERROR, failure) ? (failure as CIAM_ERROR) : undefined;
  if (typeof failure !== 'object' || failure === null) return undefined;
  const { code, message, error, response } = failure as AnyFailure;
  return refusalCode(code) ?? refusalCode(message) ?? refusalCode(error) ?? refusalCode(response?.data);
}
