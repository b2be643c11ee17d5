import type { Action } from '@reduxjs/toolkit';
import { useAnswer } from '@/_shared/blocks/draft-page/useAnswer';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NEW } from '@/screens/home/pets/model/changedId';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

/**
 * A change to a pet or a task that a person waits for, by its id; without one, for something new. What follows comes
 * once the service has agreed, unless the page has been left. The demo says that it saves nothing.
 */
export function usePetChange(id: string = NEW) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const state = useAppSelector((all) => petsSlice.selectors.getChange(all, id));
  const { submit, ...answer } = useAnswer(state);

  return {
    ...answer,
    /** Whoever has begun a change of it: two at a time could undo each other. */
    isLocked: state === 'pending',
    submit(action: Action, onDone: () => void = () => {}) {
      if (isDemoMode) dispatch(demoSlice.actions.setShowToast(true));
      else if (state !== 'pending') submit([action], onDone);
    },
  };
}
