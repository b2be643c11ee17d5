import { catchError, defer, EMPTY, type Observable } from 'rxjs';
import { silently } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { httpClients } from '@/services/httpClients';
import type { CommandPayload } from './model/CommandPayload';
import { preheats } from './model/preheats';

/** The request for the cloud's timer that notifies the person when an oven without its own probe is hot. */
export const getManualPreheatTimerPayload = ({ ancillaryParameters, ...command }: CommandPayload) => ({
  macAddress: command.macAddress,
  applianceType: command.applianceType,
  transactionId: command.transactionId,
  programName: command.programName,
  minutes: Number(ancillaryParameters.preheatTime) || 0,
});

/** Starts that timer if the command preheats an oven that can't report the end itself. Errors are ignored. */
export function startTimerForEndPreheatOV(
  isDemo: boolean,
  isOven: boolean,
  isStart: boolean,
  preheatsByHand: boolean,
  payload: CommandPayload,
): Observable<never> {
  if (isDemo || !isOven || !isStart || !preheatsByHand || !preheats(payload)) return EMPTY;
  return silently(
    defer(() => httpClients.appliancesMicroService.startTimer(getManualPreheatTimerPayload(payload))),
  ).pipe(
    catchError((error: unknown) => {
      logger.warn('Error startTimerForEndPreheatOV', error);
      return EMPTY;
    }),
  );
}
