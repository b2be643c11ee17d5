import { throwError } from 'rxjs';
import { refusal } from './HttpFailure';

/** For `catchError`, when a step before a change has failed: the change can't have arrived. */
export const notSent = (error: unknown) => throwError(() => refusal(`Not sent: ${String(error)}`));
