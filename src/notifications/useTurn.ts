import { useEffect, useState } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { uuid } from './model/uuid';
import { useNotification } from './useNotification';

/**
 * Whether a dialog that opens automatically, such as a tutorial or an invitation, may be shown now. It's queued
 * together with the popups, so that only one is open at a time. Those don't wait for one whose page is covered. Pass
 * false as soon as the dialog has nothing more to show.
 */
export function useTurn(isWanted: boolean): boolean {
  const { takeTurn, hasTurn } = useNotification();
  const [turn] = useState(uuid);
  const isDue = useInSight() && isWanted;
  useEffect(() => (isDue ? takeTurn(turn) : undefined), [isDue, takeTurn, turn]);
  return isDue && hasTurn(turn);
}
