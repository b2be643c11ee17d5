import type { Action } from '@reduxjs/toolkit';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** A change that sends a whole wine. It waits for earlier ones, as it would undo them. */
export function useWineChange() {
  const dispatch = useAppDispatch();
  const isChanging = useAppSelector(selectors.getIsChanging);
  const { submit, isSaving, hasFailed } = useChange();
  return {
    hasFailed,
    isSaving: isSaving || isChanging,
    submit: (change: Action, onSaved: () => void) =>
      submit(change, onSaved, (isAccepted, isOpen) => {
        // The page below tells it.
        if (!isAccepted && !isOpen) dispatch(actions.setErrorOnUpdate(true));
      }),
  };
}
