import { filter, race, switchMap, timer } from 'rxjs';
import { BleManagerService } from './BleManagerService';

const ATTEMPTS = 4;

/** Starts several attempts with a delay in between. The first to connect wins; any error fails all of them. */
export const raceToConnect = (deviceIdentifier: string, stepMs: number) =>
  race(
    Array.from({ length: ATTEMPTS }, (_, attempt) =>
      timer(attempt * stepMs).pipe(
        switchMap(() => BleManagerService.getInstance().connect(deviceIdentifier)),
        filter(({ connectionInfo }) => connectionInfo.connected),
      ),
    ),
  );
