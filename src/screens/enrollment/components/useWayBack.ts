import { useStore } from 'react-redux';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import type { AppState } from '@/app/core/AppState';
import { afterQuestion } from '@/app/frame/navigation/waysOut';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/**
 * For a step with something to lose: an appliance that a notice leads to opens above it, and the way home from there
 * leads back here instead of ending the enrollment. Whoever is on a step is asked by its header.
 */
export function useWayBack(hasSomethingToLose: boolean) {
  const { getState } = useStore<AppState>();
  useLeaveGuard(hasSomethingToLose, (leave) => leave(), {
    staysBelow: true,
    isOver: () => afterQuestion.isTaken() || !selectors.isEnrollFlow(getState()),
  });
}
