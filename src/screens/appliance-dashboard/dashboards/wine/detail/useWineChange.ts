import type { Action } from '@reduxjs/toolkit';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { changeAnswered } from '../changeWine';
import { wineCellarSlice } from '../state/wineCellarSlice';

/** A change that sends a whole wine. It waits for earlier ones, as it would undo them. */
export function useWineChange() {
  const dispatch = useAppDispatch();
  const isChanging = useAppSelector(wineCellarSlice.selectors.getIsChanging);
  const { submit, ...progress } = useChange({ isOnlyShownInDemo: true });
  return {
    ...progress,
    isSaving: progress.isSaving || isChanging,
    submit: (change: Action, onSaved: () => void) =>
      submit(change, onSaved, (isAccepted, isOpen) => {
        if (!isOpen) dispatch(changeAnswered(isAccepted));
      }),
  };
}
