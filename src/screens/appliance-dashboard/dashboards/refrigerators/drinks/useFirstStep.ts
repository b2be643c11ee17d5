import { useIsFocused } from '@react-navigation/native';
import { NavigationService } from '@/app/core/NavigationService';
import { useWhen } from '@/app/core/useWhen';
import { firstStepOf } from './model/smartDrinkShared';
import { useDrinkFlow } from './useDrinkFlow';

/** Replaces a step that lacks an earlier answer by the first step. Returns whether it does. */
export function useFirstStep(lacksAnswer: boolean) {
  const { isWidget, answers, origin, place } = useDrinkFlow();
  const isFocused = useIsFocused();
  const givesWay = place > 0 && (lacksAnswer || (isWidget && !answers.technology));
  useWhen(givesWay && isFocused, () => NavigationService.openInstead(firstStepOf(isWidget), origin));
  return givesWay;
}
