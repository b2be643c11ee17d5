import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/**
 * For pages that show what the support page has loaded. After a reload, or a look at another appliance, that is gone, so
 * the support page comes first.
 */
export function useHelpFirst(isLoaded: boolean) {
  const isFocused = useIsFocused();
  const leadBack = useEffectEvent(() => {
    if (isLoaded) return;
    // The page below keeps its parameters.
    if (NavigationService.isOpen(Screen.Support)) NavigationService.popToFirsOrLastOccurrence(Screen.Support);
    else NavigationService.replace(Screen.Support);
  });
  useEffect(() => {
    if (isFocused) leadBack();
  }, [isFocused]);
}
