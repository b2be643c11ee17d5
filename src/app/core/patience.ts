import { Observable, take } from 'rxjs';
import { appState } from '@/platform/app-state/appState';

/** After a return to the app, the news of the time in between take a moment to come. */
const NEWS_MS = 10_000;

/**
 * Emits once, when an answer is overdue. In the background none can arrive, so this time neither ends there nor right
 * at the return, as a plain timer's would.
 */
export const patience = (ms: number) =>
  new Observable<void>((subscriber) => {
    const end = Date.now() + ms;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = (left: number) => {
      timer = setTimeout(() => subscriber.next(), left);
    };
    if (appState.isActive()) wait(ms);
    const stopListening = appState.subscribe((isActive) => {
      clearTimeout(timer);
      if (isActive) wait(Math.max(end - Date.now(), NEWS_MS));
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }).pipe(take(1));
