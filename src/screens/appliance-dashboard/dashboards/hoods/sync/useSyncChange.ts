import { useEffect, useEffectEvent, useState } from 'react';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { HoodSync } from '@/services/model/records/HoodSync';
import { hoodSlice } from '../state/hoodSlice';

const { actions, selectors } = hoodSlice;

/** A change of the pairing. Until the response, `wish` is the new value. */
export function useSyncChange(onSaved?: (setting: HoodSync) => void) {
  const dispatch = useAppDispatch();
  const outcome = useAppSelector(selectors.getSyncOutcome);
  const isLoading = useAppSelector(selectors.getTolviSyncLoader);
  const [sent, setSent] = useState<HoodSync>();
  const [ended, setEnded] = useState<{ setting: HoodSync; hasFailed: boolean }>();
  if (sent && outcome && !isLoading) {
    setEnded({ setting: sent, hasFailed: outcome === 'notSaved' });
    setSent(undefined);
  }

  const tell = useEffectEvent((setting: HoodSync) => onSaved?.(setting));
  useEffect(() => {
    if (ended && !ended.hasFailed) tell(ended.setting);
  }, [ended]);

  const failure: SettingState | undefined = ended?.hasFailed ? 'failed' : undefined;
  return {
    wish: sent,
    state: sent ? 'waiting' : failure,
    change(setting: HoodSync) {
      if (sent) return;
      dispatch(actions.setTolviSync(setting));
      setSent(setting);
    },
  } as const;
}
