import type { Answer } from './model/endpoint';

/** A failed exchange. It carries the server's answer when there was one, and nothing of the request. */
export class HttpFailure extends Error {
  readonly response: Answer<unknown> | undefined;
  /** The body of that answer, as it came. */
  readonly text: string;
  /** The connection was ended from this side. */
  readonly aborted: boolean;
  /** The server has taken the request, but its answer was cut or made no sense. */
  readonly isUnreadable: boolean;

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
}

/** The status of the answer that a failure carries, if any. */
export const statusOf = (failure: unknown) => (failure as Partial<HttpFailure> | undefined)?.response?.status;
