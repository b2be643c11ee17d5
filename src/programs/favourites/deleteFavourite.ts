import { catchError, filter, map, of, retry, switchMap, tap, throwError, type Observable } from 'rxjs';
import { held } from '@/app/core/held';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import { returned$ } from '@/appliances/live/returned';
import { httpClients } from '@/services/httpClients';
import { isUnconfirmed, saysNo } from '@/services/HttpFailure';

const { appliancesMicroService, cronMicroservice } = httpClients;

/** After a lost answer the service may still be busy with the request. */
const BUSY_MS = 1000;

/** Emits if the favourite is gone. Of a deleted one the cloud may return a record without a command. */
const onceGone = (macAddress: string, favouriteId: string) =>
  held(BUSY_MS).pipe(
    switchMap(() => appliancesMicroService.retrieveFavoriteDetail({ macAddress, favouriteId })),
    map(({ data }) => !data.payload?.command),
    catchError((error: unknown) => (saysNo(error) ? of(true) : throwError(() => error))),
    filter(Boolean),
  );

/**
 * Deletes the reminder of a deleted favourite, which another service keeps and would send for good. Nobody waits for that:
 * most favourites have none. No page shows it any more, so a failed deletion is repeated whenever the app or the network
 * is back. A reminder without an id of its own has the favourite's.
 */
function deleteItsReminder(
  macAddress: string,
  favouriteId: string,
  reminder?: Reminder | null,
  whenGone: Observable<unknown> = of(true),
) {
  const deletion = cronMicroservice.deleteFavoriteReminder({ macAddress, reminderId: reminder?.id || favouriteId });
  const delay = (error: unknown) => (saysNo(error) ? throwError(() => error) : returned$);
  untilSessionEnds(
    whenGone.pipe(
      switchMap(() => deletion),
      retry({ delay }),
    ),
  ).subscribe({
    error: (error: unknown) => logger.warn('A deleted favourite’s reminder wasn’t deleted', error),
  });
}

/** Deletes a favourite and then its reminder. If the answer is lost, the favourite may be gone all the same, or not. */
export const deleteFavourite = (macAddress: string, favouriteId: string, reminder?: Reminder | null) =>
  appliancesMicroService.deleteFavoriteCommand({ macAddress, favouriteId }).pipe(
    tap({
      next: () => deleteItsReminder(macAddress, favouriteId, reminder),
      error(failure) {
        if (isUnconfirmed(failure))
          deleteItsReminder(macAddress, favouriteId, reminder, onceGone(macAddress, favouriteId));
      },
    }),
  );
