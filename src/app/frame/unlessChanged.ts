import { defer, of, switchMap, type Observable } from 'rxjs';

let changes = 0;

const count = () => void (changes += 1);

/**
 * For `tap`: counts a change when it's sent, since some are shown at once, and as soon as its answer has come or is lost,
 * since others are stored only when the app is idle.
 */
export const noteChange = { subscribe: count, next: count, error: count };

/**
 * For reading what pages change. An answer to a question from before a change would undo it, so the question is repeated
 * then. For a GET of what the change `drops`, by default its own path, the client does so by itself.
 */
export const unlessChanged = <Answer>(read: Observable<Answer>): Observable<Answer> =>
  defer(() => {
    const before = changes;
    return read.pipe(switchMap((answer) => (changes === before ? of(answer) : unlessChanged(read))));
  });
