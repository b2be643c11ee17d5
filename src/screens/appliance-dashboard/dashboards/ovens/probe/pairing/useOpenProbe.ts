/*
 * Decides where a tap on a probe leads: to its dashboard, or to the walkthrough as long as that
 * hasn't been done.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useTutorialDone } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';

/**
 * Also used at the end of the walkthrough, so the dashboard gets the same parameters either way.
 * The one id fills both fields.
 */
export const dashboardParams = (id: string) => ({ macAddress: id, activeProbeId: id, isAccessory: true });

/** The first time a probe is opened, its walkthrough is shown instead. */
export function useOpenProbe() {
  const isExplained = useTutorialDone(TutorialTypeKeys.SP_Walkthrough);
  return (id: string) =>
    isExplained
      ? NavigationService.navigate(Screen.ApplianceDashboardWithTab, dashboardParams(id))
      : NavigationService.navigate('SPWalkthrough', { activeApplianceId: id, isAccessory: true });
}
