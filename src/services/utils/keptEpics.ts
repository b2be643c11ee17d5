import { catchError, map, of, switchMap } from 'rxjs';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { storage } from '@/platform/storage/storage';
import { utilsSlice } from '../state/utilsSlice';

const { actions } = utilsSlice;

const WC_LAST_PROGRAMS_KEY = '@wc-last-programs';
type LastPrograms = Record<string, unknown>;

const readLastPrograms = () => ObservableStorage.getInstance().getItem<LastPrograms>(WC_LAST_PROGRAMS_KEY, true);

/** The last programs of the wine cellars, which only the phone keeps. */
export const keptEpics = [
  defineEpic(
    'getWCLastProgramsEpic',
    actions.getWCLastPrograms,
    'latest',
    () => readLastPrograms().pipe(map((stored) => actions.storeWCLastPrograms(stored))),
    { failureText: 'error in getWcLastProgramsEpic' },
  ),

  /** Each joins what is stored by then: of two quick ones neither is lost. */
  defineEpic(
    'setWCLastProgramsEpic',
    actions.setWCLastPrograms,
    'inTurn',
    ({ payload: { macAddress, lastPrograms } }) =>
      readLastPrograms().pipe(
        // A damaged record is replaced.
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

  /** They tell of a person's home, and leave with it. */
  defineEpic('forgetWCLastPrograms', clearRedux, 'inTurn', () => silently(storage.removeItem(WC_LAST_PROGRAMS_KEY))),
];
