import { useEffect } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useKuvRoute } from '@/app/core/useKuvRoute';

/** Stands for a screen that exists only as a tab, when it's opened from outside the frame. */
export function IntoFrameScreen() {
  const { name, params } = useKuvRoute();
  useEffect(() => {
    const frame = Screen.ApplianceDashboardWithTab;
    const inFrame = { ...params, screen: name };
    if (NavigationService.isOpen(frame)) NavigationService.navigate(frame, inFrame);
    else NavigationService.replace(frame, inFrame);
  }, [name, params]);
  return null;
}
