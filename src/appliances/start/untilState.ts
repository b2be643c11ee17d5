import { firstValueFrom, race, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { whenState } from '@/app/core/whenState';

/** Waits until this is true of the state, but no longer than this time. */
export const untilState = (isTrue: (state: AppState) => boolean, patienceMs: number) =>
  firstValueFrom(race(whenState(isTrue), timer(patienceMs)));
