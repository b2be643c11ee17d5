import { defer, of, switchMap, type Observable } from 'rxjs';
import { countAnswers } from './sendChange';

/**
 * For reading what pages also change. An answer to a question from before a change would undo it, so the question is
 * repeated then.
 */
export const unlessChanged = <Answer>(read: Observable<Answer>): Observable<Answer> =>
  // A moment later: what a change reads again is asked just before the change itself is answered.
  defer(() => Promise.resolve()).pipe(
    switchMap(() => {
      const before = countAnswers();
      return read.pipe(switchMap((answer) => (countAnswers() === before ? of(answer) : unlessChanged(read))));
    }),
  );
