import { useTrouble } from '@/screens/content/articles/components/useTrouble';
import type { Progress } from '../model/Progress';

/** What a page shows in place of the answer to its request; nothing once that is there. */
export function usePageStatus(progress: Progress) {
  const trouble = useTrouble();
  return ({ loading: 'loading', failed: trouble, ready: undefined } as const)[progress];
}
