/*
 * Loads the slides that show how to wake an appliance up, and tells the subscriber at once when
 * there are none. An empty answer emits a failure first and then starts one second request with
 * other flags. If that is empty too, another failure is emitted and the stream ends with
 * `NO_SLIDES`. A failed request isn't repeated here.
 */
import { concat, mergeMap, of, throwError, timer, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { httpClients } from '@/services/httpClients';
import type { WakeUpQuery, WakeUpSlides } from '@/services/model/records/WakeUpSlides';

const RETRY_MS = 500;

export const NO_SLIDES = new Error('Not found item in CMS appliance wake up');

type Outcome = { success: true; itemResponse: WakeUpSlides } | { success: false };

/** Requests the pairing gesture. If there is none for a reset, uses the one for a change of network. */
export const pingService = (query: WakeUpQuery, isRetry = false): Observable<Outcome> =>
  httpClients.enrollmentMicroService.getApplianceWakeUpSlides(query).pipe(
    mergeMap(({ data }) => {
      const items = data?.items;
      logger.log('[RESPONSE APPLIANCE WAKE UP SLIDES] ', items);
      if (items && Object.keys(items).length > 0) return of<Outcome>({ success: true, itemResponse: items });
      // Passing true ends the recursion: the second call can't schedule a third.
      const again = () => pingService({ ...query, reset_gesture: false, update_credentials: true }, true);
      const rest = isRetry ? throwError(() => NO_SLIDES) : timer(RETRY_MS).pipe(mergeMap(again));
      return concat(of<Outcome>({ success: false }), rest);
    }),
  );
