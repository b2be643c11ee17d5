import { catchError, EMPTY, takeWhile, type Observable } from 'rxjs';
import { hasJoined, wifiErrorIn } from '../model/FirmwareLog';

/** An appliance may not tell that it has joined. After this time the cloud is polled instead. */
export const VERDICT_MS = 30_000;

/** Takes logs until one has the result of joining the network. May complete without one, if the connection is lost. */
export const untilVerdict = (logs: Observable<string>) =>
  logs.pipe(
    takeWhile((log) => !hasJoined(log) && !wifiErrorIn(log), true),
    catchError(() => EMPTY),
  );
