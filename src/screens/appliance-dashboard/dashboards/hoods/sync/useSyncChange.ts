/*
 * Sends a change of the pairing and remembers it, so that a control can show it before the store
 * does.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import type { HoodSync } from '@/services/model/records/HoodSync';
import { hoodSlice } from '../state/hoodSlice';

/** A change of the pairing. Until the response, `wish` is the new value. */
export function useSyncChange(onSaved?: (setting: HoodSync) => void) {
  const { submit, isSaving, hasFailed } = useChange({ isOnlyShownInDemo: true });
  const [sent, setSent] = useState<HoodSync>();
  return {
    wish: isSaving ? sent : undefined,
    state: isSaving ? 'waiting' : hasFailed ? 'failed' : undefined,
    change(setting: HoodSync) {
      // Further changes are dropped while one is being saved, so `sent` matches the request that's
      // under way.
      if (isSaving) return;
      setSent(setting);
      submit(hoodSlice.actions.setTolviSync(setting), () => onSaved?.(setting));
    },
  } as const;
}
