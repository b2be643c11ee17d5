import type { Action } from '@reduxjs/toolkit';
import { useAnswer } from '@/_shared/blocks/draft-page/useAnswer';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NEW } from '@/screens/home/pets/model/changedId';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

/**
 * A change to a pet or a task, by its id; without an id it's for a new one. `submit` calls back after the service's
 * confirmation, unless the page has been closed. In the demo it only shows a message that nothing is saved.
 *
 * `isSaving` is true on all pages about the same record, whichever has started the request, as two simultaneous changes
 * could overwrite each other.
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
