import type { Answer } from './model/endpoint';

/** With these a firewall or a gateway refuses on its own, in a page that is meant for browsers. */
const REFUSED_ON_THE_WAY = new Set([403, 404, 405, 406, 407, 451]);

/** A failed request. It contains the server's response, if there was one, but no data of the request. */
export class HttpFailure extends Error {
  readonly response: Answer<unknown> | undefined;
  /** The unparsed body of the response. */
  readonly text: string;
  /** The request was cancelled on this side, for example by a timeout. */
  readonly aborted: boolean;
  /** The server has received the request, but its response was incomplete or couldn't be parsed. */
  readonly isUnreadable: boolean;
  /** The request was only to read something. */
  isRead = false;
  /** The request was refused for its tokens, as far as is known: they couldn't be renewed. */
  isOfTokens = false;

  constructor(
    message: string,
    { response, text = '', aborted = false, isUnreadable = false }: Partial<HttpFailure> = {},
  ) {
    super(message);
    this.name = 'HttpFailure';
    this.response = response;
    this.text = text;
    this.aborted = aborted;
    this.isUnreadable = isUnreadable;
  }

  /** Whether the request was refused on its way, so that nothing is known of its subject. */
  get isFromGateway(): boolean {
    return REFUSED_ON_THE_WAY.has(this.response?.status ?? 0) && /<(!doctype )?html/i.test(this.text);
  }
}

/** What the service itself has answered, if anything. It's out of reach behind a gateway that refuses the request. */
export function statusOf(failure: unknown): number | undefined {
  const { isFromGateway, response } = (failure ?? {}) as Partial<HttpFailure>;
  return isFromGateway ? 503 : response?.status;
}

/** Whether the request's subject isn't there, or not for this person. */
export const isGone = (failure: unknown) =>
  [403, 404].includes(statusOf(failure) ?? 0) && !(failure as Partial<HttpFailure>).isOfTokens;

/** Refused tokens, and a service that is busy. */
const TELLS_NOTHING = new Set([401, 403, 408, 429]);

/** Whether the service has answered a question with a no. Any other failure leaves it open. */
export function saysNo(failure: unknown): boolean {
  const status = statusOf(failure) ?? 500;
  return status < 500 && !TELLS_NOTHING.has(status);
}

/** For a change that certainly hasn't been made, where no status says so: it would be taken for a lost answer. */
export const refusal = (reason: string) => new HttpFailure(reason, { response: { status: 412, data: undefined } });

/** Gateway errors: the service may have handled the request nevertheless. */
const LOST = new Set([502, 504]);

/** Whether a failed change may have been made all the same, since the service's answer is missing or unclear. */
export function isUnconfirmed(failure: unknown): boolean {
  if (failure instanceof HttpFailure && failure.isRead) return false;
  const status = statusOf(failure);
  return status === undefined || LOST.has(status);
}
