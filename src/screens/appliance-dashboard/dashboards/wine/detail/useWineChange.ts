import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppSelector } from '@/app/core/hooks';
import { wineCellarSlice } from '../state/wineCellarSlice';

/** A change that sends a whole wine. It waits for earlier ones, as it would undo them. */
export function useWineChange() {
  const isChanging = useAppSelector(wineCellarSlice.selectors.getIsChanging);
  const { isSaving, ...change } = useChange();
  return { ...change, isSaving: isSaving || isChanging };
}
