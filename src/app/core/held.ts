import { Observable, take } from 'rxjs';
import { appState } from '@/platform/app-state/appState';

/**
 * Emits once, after this time or as soon as the app leaves the foreground. For whatever waits to be sent or stored: in
 * the background timers stand still, and the app may be ended.
 */
export const held = (ms: number) =>
  new Observable<void>((subscriber) => {
    const release = () => subscriber.next();
    if (!appState.isActive()) return release();
    const timer = setTimeout(release, ms);
    const stopListening = appState.subscribe((isActive) => isActive || release());
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }).pipe(take(1));
