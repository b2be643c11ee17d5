import { throwError } from 'rxjs';
import { HttpFailure } from './HttpFailure';

/**
 * For `catchError`, when a step before a change has failed: the change can't have arrived. Without a status, the failure
 * would be taken for a lost answer.
 */
export const notSent = (error: unknown) =>
  throwError(() => new HttpFailure(`Not sent: ${String(error)}`, { response: { status: 412, data: undefined } }));
