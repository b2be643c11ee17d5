import type { Progress } from './model/Progress';
import { useTrouble } from './useTrouble';

/** The page's status while its request is pending or has failed; undefined once the data is there. */
export function usePageStatus(progress: Progress) {
  const trouble = useTrouble();
  return ({ loading: 'loading', failed: trouble, ready: undefined } as const)[progress];
}
