import { useIsFocused } from '@react-navigation/native';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { afterQuestion } from '@/app/frame/navigation/waysOut';

/**
 * For a step with something to lose: if a notice has led away from it, the way home leads back here instead of ending the
 * enrollment. Whoever is on a step is asked by its header.
 */
export function useWayBack(hasSomethingToLose: boolean) {
  const isCovered = !useIsFocused();
  useLeaveGuard(hasSomethingToLose && isCovered, () => {}, { isOver: afterQuestion.isTaken });
}
