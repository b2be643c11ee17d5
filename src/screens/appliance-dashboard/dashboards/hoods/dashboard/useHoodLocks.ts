/*
 * Decides which hood controls are disabled and what a press on them explains.
 */
import { use } from 'react';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { canDrive, type Reach } from '../../../model/reach';
import type { HoodToastName } from '../model/hoodToasts';
import { getSyncStage } from '../state/hoodSelectors';
import { hoodSlice } from '../state/hoodSlice';

export interface Lock {
  disabled: boolean;
  /** Shows the reason when a disabled control is pressed. */
  onDisablePress?: () => void;
}

/** The hood can only be controlled by one source: settings that the watchdog or the hob controls are disabled. */
export function useHoodLocks(reach: Reach, raise: (toast: HoodToastName) => void) {
  const tellReason = use(TellReasonContext);
  const watchdog = useAppSelector(hoodSlice.selectors.getWatchdog);
  const sync = useAppSelector(getSyncStage);

  // The reach is checked first: a hood that can't be driven has everything locked, whatever the
  // toast. Otherwise a toast name means locked, and false means free.
  function lockedBy(toast: HoodToastName | false): Lock {
    if (canDrive(reach)) return toast ? { disabled: true, onDisablePress: () => raise(toast) } : { disabled: false };
    return { disabled: true, onDisablePress: () => tellReason(translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)) };
  }
  // Either false or the toast's name, so it's both the condition and the reason.
  const guarded = watchdog && 'showWatchdogToast';
  // Waiting for the hob already locks the watchdog, but the extraction stays free until the hood
  // is following.
  const isSynced = sync === 'waiting' || sync === 'following';

  return {
    extraction: lockedBy(guarded || (sync === 'following' && 'showTolviSyncWorkingToast')),
    lights: lockedBy(guarded),
    watchdog: lockedBy(!watchdog && isSynced && 'showTolviSyncToast'),
  };
}
