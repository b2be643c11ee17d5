import { mergeMap, type Observable } from 'rxjs';
import { patience } from '@/app/core/patience';
import { whenState } from '@/app/core/whenState';
import { appliancesSlice } from './state/appliancesSlice';

/**
 * Emits once, when an appliance should have reported what it was told. Its time begins when the cloud has the command,
 * which takes a while on a slow network.
 */
export const answerOverdue = (macAddress: string, ms: number): Observable<void> =>
  whenState((state) => !appliancesSlice.selectors.isCommandBeingSent(state, macAddress)).pipe(
    mergeMap(() => patience(ms)),
  );
