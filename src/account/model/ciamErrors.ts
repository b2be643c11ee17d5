/** The refusals of the identity service for which the screens have texts. */
export const CIAM_ERROR = {
  /** A one-time code that is wrong, outdated or missing. */
  GENERIC_INV_OTP: 'GENERIC_INV_OTP',
  INVALID_CREDENTIALS: 'INVALID_CREDENTIALS',
  TOO_MANY_ATTEMPTS: 'TOO_MANY_ATTEMPTS',
  EMAIL_IN_USE: 'EMAIL_IN_USE',
  WEAK_PASSWORD: 'WEAK_PASSWORD',
  /** The service doesn't take what was typed, and doesn't say why. */
  DATA_REFUSED: 'DATA_REFUSED',
} as const;

export type CIAM_ERROR = keyof typeof CIAM_ERROR;

/** The body of a refusal, whatever its status. The service may say why in words of its own. */
export interface CiamRefusal {
  error: unknown;
}

interface AnyFailure {
  code?: unknown;
  message?: unknown;
  error?: AnyFailure;
  response?: { status?: number; data?: AnyFailure | null };
  isFromGateway?: boolean;
}

/** The code in any form of an error: the code itself, an error record, a response body, a failed request. */
function codeIn(failure: unknown): CIAM_ERROR | undefined {
  if (typeof failure === 'string') return Object.hasOwn(CIAM_ERROR, failure) ? (failure as CIAM_ERROR) : undefined;
  if (typeof failure !== 'object' || failure === null) return undefined;
  const { code, message, error, response } = failure as AnyFailure;
  return codeIn(code) ?? codeIn(message) ?? codeIn(error) ?? codeIn(response?.data);
}

/** Answers of a service that is too slow or too busy to look at what was typed. */
const TELLS_NOTHING = new Set([408, 429]);

/** Whether the service has understood the request and said no. Any other failure is an `Error` without such a status. */
export function isRefusal(failure: unknown): boolean {
  if (!(failure instanceof Error)) return failure != null;
  const { response: { status = 0 } = {}, isFromGateway } = failure as AnyFailure;
  return status >= 400 && status < 500 && !TELLS_NOTHING.has(status) && !isFromGateway;
}

/** What a refusal means; `usual` if its words aren't known. Undefined if the request has failed for another reason. */
export function refusalCode(failure: unknown, usual?: CIAM_ERROR): CIAM_ERROR | undefined {
  const code = codeIn(failure);
  if (code) return code;
  if ((failure as AnyFailure | null | undefined)?.response?.status === 429) return CIAM_ERROR.TOO_MANY_ATTEMPTS;
  return isRefusal(failure) ? usual : undefined;
}
