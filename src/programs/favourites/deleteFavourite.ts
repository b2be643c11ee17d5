import { retry, tap, throwError } from 'rxjs';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import { returned$ } from '@/appliances/live/returned';
import { httpClients } from '@/services/httpClients';
import { saysNo } from '@/services/HttpFailure';

const { appliancesMicroService, cronMicroservice } = httpClients;

/**
 * Deletes the reminder of a deleted favourite, which another service keeps and would send for good. Nobody waits for that:
 * most favourites have none. No page shows it any more, so a failed deletion is repeated whenever the app or the network
 * is back. A reminder without an id of its own has the favourite's.
 */
export function deleteItsReminder(macAddress: string, favouriteId: string, reminder?: Reminder | null) {
  const deletion = cronMicroservice.deleteFavoriteReminder({ macAddress, reminderId: reminder?.id || favouriteId });
  const delay = (error: unknown) => (saysNo(error) ? throwError(() => error) : returned$);
  untilSessionEnds(deletion.pipe(retry({ delay }))).subscribe({
    error: (error: unknown) => logger.warn('A deleted favourite’s reminder wasn’t deleted', error),
  });
}

/** Deletes a favourite and then its reminder. */
export const deleteFavourite = (macAddress: string, favouriteId: string, reminder?: Reminder | null) =>
  appliancesMicroService
    .deleteFavoriteCommand({ macAddress, favouriteId })
    .pipe(tap(() => deleteItsReminder(macAddress, favouriteId, reminder)));
