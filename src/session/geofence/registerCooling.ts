import { catchError, concat, EMPTY, ignoreElements, of, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { httpClients } from '@/services/httpClients';
import type { GeoFenceOptions } from './model/geofence';

/**
 * Reports an arrival to the scheduling service, which later ends the cooling, and then emits the command to send,
 * whatever the response was. The command was prepared at the set-up, so it gets a new timestamp.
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
