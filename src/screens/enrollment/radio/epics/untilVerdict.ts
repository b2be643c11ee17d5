import { catchError, EMPTY, takeWhile, type Observable } from 'rxjs';
import { hasJoined, wifiErrorIn } from '../model/FirmwareLog';

/** An appliance's logs, up to its word on the network. One that has joined may fall silent before it has said so. */
export const untilVerdict = (logs: Observable<string>) =>
  logs.pipe(
    takeWhile((log) => !hasJoined(log) && !wifiErrorIn(log), true),
    catchError(() => EMPTY),
  );
