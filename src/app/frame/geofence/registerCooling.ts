import { catchError, concat, EMPTY, ignoreElements, of, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { httpClients } from '@/services/httpClients';
import type { GeoFenceOptions } from './model/geofence';

/**
 * Tells the scheduling service of an arrival, so that the cooling ends again, and then yields the command to send,
 * whatever the answer was. That was prepared at the set-up, so each sending gets a stamp of its own.
 */
export function registerCooling(request: GeoFenceOptions['httpPayload']): Observable<SendCommandRequest> {
  const prepared = request?.sendCommandPayload;
  if (!prepared) throw new Error('The arrival carries no command');
  const setup = { ...request, ...requestOf({ ...prepared, ...commandStamp(prepared.macAddress) }) };
  const registered = httpClients.cronMicroservice.scheduledSuperBoostProgramRef(prepared.macAddress, { setup }).pipe(
    ignoreElements(),
    catchError((error: unknown) => {
      logger.warn('The cooling could not be registered', error);
      return EMPTY;
    }),
  );
  return concat(registered, of(setup));
}
