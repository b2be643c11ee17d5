import { useAppSelector } from '@/app/core/hooks';
import type { ProgramDraft } from '../../engine/model/draft/ProgramDraft';
import { programsSlice } from '../../state/programsSlice';

/** The stored favourite that a draft was opened from, if any. */
export function useOpenFavourite(draft: ProgramDraft | undefined) {
  const id = draft?.id ?? draft?.SK;
  const stored = useAppSelector((state) => (id ? programsSlice.selectors.getFavoriteCommand(state, id) : undefined));
  return id && stored ? { ...stored, id } : undefined;
}
