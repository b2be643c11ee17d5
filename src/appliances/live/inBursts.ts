import { Observable } from 'rxjs';

/**
 * Hands on the first value at once, and whatever follows within `pauseMs` as one list. The pause begins when the
 * receiver is done, so a slow phone gets longer lists and doesn't fall behind.
 */
export const inBursts =
  <T>(pauseMs: number) =>
  (source: Observable<T>) =>
    new Observable<T[]>((subscriber) => {
      const waiting: T[] = [];
      let pause: ReturnType<typeof setTimeout> | undefined;
      let isPausing = false;

      const handOn = () => {
        isPausing = waiting.length > 0;
        if (!isPausing) return;
        subscriber.next(waiting.splice(0));
        if (!subscriber.closed) pause = setTimeout(handOn, pauseMs);
      };

      subscriber.add(() => clearTimeout(pause));
      return source.subscribe({
        next(value) {
          waiting.push(value);
          if (!isPausing) handOn();
        },
        error: (error: unknown) => subscriber.error(error),
        complete: () => subscriber.complete(),
      });
    });
