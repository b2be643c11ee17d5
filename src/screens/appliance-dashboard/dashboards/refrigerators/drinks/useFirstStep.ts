import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { firstStepOf } from './model/smartDrinkShared';
import { useDrinkFlow } from './useDrinkFlow';

/** Replaces a step that lacks an earlier answer by the first step. Returns whether it does. */
export function useFirstStep(lacksAnswer: boolean) {
  const { isWidget, answers, origin, place } = useDrinkFlow();
  const isFocused = useIsFocused();
  const givesWay = place > 0 && (lacksAnswer || (isWidget && !answers.technology));
  const begin = useEffectEvent(() => {
    const first = firstStepOf(isWidget);
    if (NavigationService.isOpen(first)) NavigationService.navigate(first, origin);
    else NavigationService.replace(first, origin);
  });
  useEffect(() => {
    if (givesWay && isFocused) begin();
  }, [givesWay, isFocused]);
  return givesWay;
}
