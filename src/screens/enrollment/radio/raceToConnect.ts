import { filter, race, switchMap, tap, timer } from 'rxjs';
import { BleManagerService } from './BleManagerService';

const ATTEMPTS = 4;

/** The appliances that may still be connected. */
const connected = new Set<string>();

/** Starts several attempts with a delay in between. The first to connect wins; any error fails all of them. */
export const raceToConnect = (deviceIdentifier: string, stepMs: number) =>
  race(
    Array.from({ length: ATTEMPTS }, (_, attempt) =>
      timer(attempt * stepMs).pipe(
        switchMap(() => BleManagerService.getInstance().connect(deviceIdentifier)),
        filter(({ connectionInfo }) => connectionInfo.connected),
      ),
    ),
  ).pipe(tap(() => connected.add(deviceIdentifier)));

/** For a search, as most appliances can't be found while they're connected. Probes stay connected. */
export function hangUp() {
  for (const deviceId of connected)
    BleManagerService.getInstance()
      .disconnect(deviceId)
      .catch(() => {});
  connected.clear();
}
