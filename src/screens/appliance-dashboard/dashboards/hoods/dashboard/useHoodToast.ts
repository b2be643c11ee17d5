/*
 * Chooses the toast for the hood's dashboard from local flags and the store. Callers raise a toast
 * by name, toastOf picks the row to show, and closing it lowers the flag. The timer's toast is
 * different: its condition lives in the store, so it's closed there.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceBrand } from '@/appliances/state/activeAppliance';
import { getTolviSyncNameByBrand } from '../model/getTolviSyncNameByBrand';
import { toastOf, type HoodToastFlags, type HoodToastName } from '../model/hoodToasts';
import { getSyncStage } from '../state/hoodSelectors';
import { hoodSlice } from '../state/hoodSlice';

const { actions, selectors } = hoodSlice;

/**
 * The dashboard shows one toast at a time. It stays until it's closed or its condition is no longer true; the others
 * are queued.
 */
export function useHoodToast() {
  const dispatch = useAppDispatch();
  const brand = useAppSelector(getActiveApplianceBrand);
  const timerIsOver = useAppSelector((state) => selectors.getTimerIsOver(state) && !selectors.getTimerCancelled(state));
  const [flags, setFlags] = useState<HoodToastFlags>({});
  // Updates from the former flags, so that two calls in a row, as in onClose, both take effect.
  const set = (name: HoodToastName, isRaised: boolean) => setFlags((former) => ({ ...former, [name]: isRaised }));
  // timerIsOver comes last, so the store's value overrides a flag of that name.
  const row = toastOf({ ...flags, timerIsOver });

  // A toast closes by itself when its condition is no longer true.
  const sync = useAppSelector(getSyncStage);
  const isTrue: Record<HoodToastName, boolean> = {
    timerIsOver,
    showTolviSyncToast: sync === 'waiting' || sync === 'following',
    showHobNotWorkingToast: sync === 'waiting',
    showTolviSyncWorkingToast: sync === 'following',
    showWatchdogToast: useAppSelector(selectors.getWatchdog),
  };
  // Set during rendering, so React renders again at once with the flag lowered. The check on row
  // prevents a loop.
  if (row && !isTrue[row.name]) set(row.name, false);

  function close(name: HoodToastName) {
    if (name !== 'timerIsOver') return set(name, false);
    dispatch(actions.storeTimerIsOver(false));
    dispatch(actions.storeTimerCancelled(true));
  }

  return {
    raise: (name: HoodToastName) => set(name, true),
    toast: row && {
      message: translate(row.message, { tolviSyncName: getTolviSyncNameByBrand(brand) }),
      icon: row.icon,
      buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2'),
      // A toast can cover another one, which is then closed along with it instead of appearing
      // next.
      onClose() {
        close(row.name);
        if (row.covers) close(row.covers);
      },
    },
  };
}
