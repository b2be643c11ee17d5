import { filter, race, switchMap, timer } from 'rxjs';
import { BleManagerService } from './BleManagerService';

const ATTEMPTS = 4;

/** Attempts that begin one after the other. The first to connect wins, and a failure of any fails them all. */
export const raceToConnect = (deviceIdentifier: string, stepMs: number) =>
  race(
    Array.from({ length: ATTEMPTS }, (_, attempt) =>
      timer(attempt * stepMs).pipe(
        switchMap(() => BleManagerService.getInstance().connect(deviceIdentifier)),
        filter(({ connectionInfo }) => connectionInfo.connected),
      ),
    ),
  );
