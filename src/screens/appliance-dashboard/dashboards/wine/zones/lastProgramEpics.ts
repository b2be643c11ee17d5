/*
 * Moves the last programs between the phone's storage and the store. One epic loads the stored
 * record; the other changes it and passes on the result, so both end in storeWCLastPrograms with
 * the full record. A change spreads the stored record first and then sets one MAC address, which
 * keeps the entries of other cellars. Both are bound to the session by untilSessionEnds.
 */
import { defer, from, map } from 'rxjs';
import { deviceValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions } = utilsSlice;

/** By MAC address. */
const lastPrograms = deviceValue<Record<string, unknown>>(AsyncStorageKeys.WC_LAST_PROGRAMS);

/** The last programs of the cellars' zones, which are only stored on the phone. */
export const lastProgramEpics = [
  defineEpic(
    'getWCLastProgramsEpic',
    actions.getWCLastPrograms,
    'latest',
    () => untilSessionEnds(defer(lastPrograms.get)).pipe(map((stored) => actions.storeWCLastPrograms(stored))),
    { failureText: 'error in getWcLastProgramsEpic' },
  ),

  defineEpic(
    'setWCLastProgramsEpic',
    actions.setWCLastPrograms,
    'inTurn',
    ({ payload }) =>
      untilSessionEnds(
        from(lastPrograms.change((stored) => ({ ...stored, [payload.macAddress]: payload.lastPrograms }))),
      ).pipe(map((all) => actions.storeWCLastPrograms(all))),
    { failureText: 'error in setWCLAstProgramsEpic' },
  ),
];
