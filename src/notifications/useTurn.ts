import { useEffect, useState } from 'react';
import { uuid } from './model/uuid';
import { useNotification } from './useNotification';

/**
 * Whether a dialog that opens automatically, such as a tutorial or an invitation, may be shown now. It's queued
 * together with the popups, so that only one is open at a time. Pass false as soon as the dialog has nothing more to
 * show.
 */
export function useTurn(isWanted: boolean): boolean {
  const { takeTurn, hasTurn } = useNotification();
  const [turn] = useState(uuid);
  useEffect(() => (isWanted ? takeTurn(turn) : undefined), [isWanted, takeTurn, turn]);
  return isWanted && hasTurn(turn);
}
