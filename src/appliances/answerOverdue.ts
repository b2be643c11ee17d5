import { mergeMap, of, type Observable } from 'rxjs';
import { patience } from '@/app/core/patience';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from './state/appliancesSlice';

/**
 * Emits once, when an appliance should have reported what it was told. On a slow network the command may still be on its
 * way: the appliance's time begins when it's there.
 */
export const answerOverdue = (macAddress: string, ms: number): Observable<void> =>
  patience(ms).pipe(
    mergeMap(() =>
      appliancesSlice.selectors.isCommandBeingSent(getStore().getState(), macAddress)
        ? answerOverdue(macAddress, ms)
        : of(undefined),
    ),
  );
