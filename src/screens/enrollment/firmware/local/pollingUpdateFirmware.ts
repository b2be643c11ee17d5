import { catchError, defer, filter, map, of, repeat, take } from 'rxjs';
import { logger } from '@/app/core/logger';
import { mqttLogger } from '../../radio/mqttLogger';
import { UpdateFirmwareService } from './UpdateFirmwareService';

const PAUSE_MS = 2000;

const read$ = defer(() => {
  logger.log('pollingUpdateFirmwareEpic!');
  return UpdateFirmwareService.getInstance().readLocalOTAStatus();
}).pipe(
  map(({ data }): unknown => {
    mqttLogger('polling readLocalOTAStatus successfully');
    return JSON.parse(data).response;
  }),
  // An error is expected while the appliance restarts.
  catchError(() => {
    mqttLogger('polling: could not readLocalOTAStatus retrying...');
    return of(undefined);
  }),
);

/** Polls until it's known whether the file was installed, and emits that. The caller has to add a timeout. */
export const pollingUpdateFirmware = () =>
  read$.pipe(
    repeat({ delay: PAUSE_MS }),
    filter((response) => response === 'SUCCESS' || response === 'ERROR'),
    take(1),
    map((response) => response === 'SUCCESS'),
  );
