import type { Action } from '@reduxjs/toolkit';
import { useAnswer } from '@/_shared/blocks/draft-page/useAnswer';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NEW } from '@/screens/home/pets/model/changedId';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

/**
 * A change to a pet or a task that a person waits for, by its id; without one, for something new. What follows comes
 * once the service has agreed, unless the page has been left. The demo says that it saves nothing.
 *
 * `isSaving` is true on every page about it, whoever has begun: two changes at a time could undo each other.
 */
export function usePetChange(id: string = NEW) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const state = useAppSelector((all) => petsSlice.selectors.getChange(all, id));
  const isSaving = state === 'pending';
  const { submit, hasFailed } = useAnswer(state);

  return {
    isSaving,
    hasFailed,
    submit(action: Action, onDone: () => void = () => {}) {
      if (isDemoMode) dispatch(demoSlice.actions.setShowToast(true));
      else if (!isSaving) submit([action], onDone);
    },
  };
}
