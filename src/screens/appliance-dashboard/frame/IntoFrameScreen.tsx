import { useEffect } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { DashboardParams } from '../model/routes';

/**
 * Redirects to the dashboard when a screen that only exists as a tab is opened as a page. `subject` identifies the
 * group, accessory or widget; it isn't needed for an appliance.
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
