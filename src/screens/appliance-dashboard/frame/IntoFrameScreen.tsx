import { useEffect } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { DashboardParams } from '../model/routes';

/**
 * Stands for a screen that exists only as a tab, when it's opened from outside the frame. `subject` names what the frame
 * is to be about, where that's no appliance.
 */
export function IntoFrameScreen({ subject }: { subject?: DashboardParams }) {
  const { name, params } = useKuvRoute();
  useEffect(() => {
    const frame = Screen.ApplianceDashboardWithTab;
    const inFrame = { ...params, ...subject, screen: name };
    if (NavigationService.isOpen(frame)) NavigationService.navigate(frame, inFrame);
    else NavigationService.replace(frame, inFrame);
  }, [name, params, subject]);
  return null;
}
