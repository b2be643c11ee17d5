import { Observable } from 'rxjs';

/**
 * Emits the first value immediately, and collects all that follow within `pauseMs` in one array. The time starts when
 * the subscriber has finished, so a slow phone gets larger arrays instead of falling behind.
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
