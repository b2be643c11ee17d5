import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { subjectOf, type ModelQuery } from './model/queries';
import { supportSlice } from './state/supportSlice';

/** Asks for the support contacts: with a model those that look after it, otherwise those of the person's country. */
export function useAssistance(model?: ModelQuery) {
  const dispatch = useAppDispatch();
  useKeptFresh(() => dispatch(supportSlice.actions.retrieveAssistance(model)), subjectOf(model));
  return useAppSelector((state) => supportSlice.selectors.getAssistance(state, model));
}
