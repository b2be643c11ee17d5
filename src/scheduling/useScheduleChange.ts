import type { Action } from '@reduxjs/toolkit';
import { useChange } from '@/_shared/blocks/change/useChange';

/**
 * A change to a schedule of any kind. `next` is for what belongs to it: it's called on success, also if the screen has
 * been closed meanwhile. Another appliance may be active by then, so `next` has to name its own.
 */
export function useScheduleChange() {
  const { submit, ...progress } = useChange({ textIfLeft: 'SCHEDULES.NOT_SAVED', isOnlyShownInDemo: true });
  return {
    ...progress,
    submit: (change: Action, onSaved?: () => void, next?: () => void) =>
      void submit(change, onSaved, (isAccepted) => isAccepted && next?.()),
  };
}
