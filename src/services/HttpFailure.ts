import type { Answer } from './model/endpoint';

/** A failed exchange. It carries the server's answer when there was one, and nothing of the request. */
export class HttpFailure extends Error {
  readonly response: Answer<unknown> | undefined;
  /** The connection was ended from this side. */
  readonly aborted: boolean;

  constructor(message: string, { response, aborted = false }: { response?: Answer<unknown>; aborted?: boolean } = {}) {
    super(message);
    this.name = 'HttpFailure';
    this.response = response;
    this.aborted = aborted;
  }
}

/** The status of the answer that a failure carries, if any. */
export const statusOf = (failure: unknown) => (failure as Partial<HttpFailure> | undefined)?.response?.status;
