import { catchError, map, of, switchMap } from 'rxjs';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { storage } from '@/platform/storage/storage';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions } = utilsSlice;

const WC_LAST_PROGRAMS_KEY = '@wc-last-programs';
type LastPrograms = Record<string, unknown>;

const readLastPrograms = () => ObservableStorage.getInstance().getItem<LastPrograms>(WC_LAST_PROGRAMS_KEY, true);

/** The last programs of the wine cellars, which are only stored on the phone. */
export const keptEpics = [
  defineEpic(
    'getWCLastProgramsEpic',
    actions.getWCLastPrograms,
    'latest',
    () => readLastPrograms().pipe(map((stored) => actions.storeWCLastPrograms(stored))),
    { failureText: 'error in getWcLastProgramsEpic' },
  ),

  /** Reads the stored list again before adding to it, so that two quick changes don't overwrite each other. */
  defineEpic(
    'setWCLastProgramsEpic',
    actions.setWCLastPrograms,
    'inTurn',
    ({ payload: { macAddress, lastPrograms } }) =>
      readLastPrograms().pipe(
        // A damaged record is overwritten.
        catchError(() => of(null)),
        switchMap((stored) => {
          const all = { ...stored, [macAddress]: lastPrograms };
          return ObservableStorage.getInstance()
            .setItem(WC_LAST_PROGRAMS_KEY, all)
            .pipe(map(() => actions.storeWCLastPrograms(all)));
        }),
      ),
    { failureText: 'error in setWCLAstProgramsEpic' },
  ),

  /** The data is personal, so it's deleted at the end of the session. */
  defineEpic('forgetWCLastPrograms', clearRedux, 'inTurn', () => silently(storage.removeItem(WC_LAST_PROGRAMS_KEY))),
];
