import { useEffect, useState } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/** For pages that show what the support page has loaded. After a reload that is gone, so the support page comes first. */
export function useHelpFirst(isLoaded: boolean) {
  const [wasLoaded] = useState(isLoaded);
  useEffect(() => {
    if (!wasLoaded) NavigationService.replace(Screen.Support);
  }, [wasLoaded]);
}
