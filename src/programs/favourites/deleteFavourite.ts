import { tap } from 'rxjs';
import { logger } from '@/app/core/logger';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import { httpClients } from '@/services/httpClients';

const { appliancesMicroService, cronMicroservice } = httpClients;

/**
 * Deletes a favourite and then its reminder, which another service keeps and would send for good. Nobody waits for that:
 * most favourites have none. A reminder without an id of its own has the favourite's.
 */
export const deleteFavourite = (macAddress: string, favouriteId: string, reminder?: Reminder | null) =>
  appliancesMicroService.deleteFavoriteCommand({ macAddress, favouriteId }).pipe(
    tap(() => {
      cronMicroservice.deleteFavoriteReminder({ macAddress, reminderId: reminder?.id || favouriteId }).subscribe({
        error: (error: unknown) => logger.warn('A deleted favourite’s reminder wasn’t deleted', error),
      });
    }),
  );
