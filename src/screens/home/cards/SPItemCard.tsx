/*
 * Gives `ApplianceCard` a press handler of its own, which announces the chosen probe and then
 * opens either the walkthrough or the dashboard.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useTutorialDone } from '@/app/frame/tutorials/useTutorials';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { probeChosen } from '@/appliances/state/selectorActions';
import { ApplianceCard } from './ApplianceCard';

/** A cooking probe. Until its walkthrough has been seen, a press opens that. */
export function SPItemCard({ macAddress, isPinned }: { macAddress: string; isPinned?: boolean }) {
  const dispatch = useAppDispatch();
  // Falls back to the MAC address while the appliance isn't in the store or has no id, so the
  // action and both routes have something to go by.
  const id = useFromAppliance((probe) => probe?.id ?? macAddress, macAddress);
  const isExplained = useTutorialDone(TutorialTypeKeys.SP_Walkthrough);

  function open() {
    // Dispatched ahead of both branches, so the choice is made before either screen opens.
    dispatch(probeChosen(id));
    if (!isExplained) {
      return NavigationService.navigate('SPWalkthrough', { activeApplianceId: id, isAccessory: true });
    }
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress, activeProbeId: id, isAccessory: true });
  }
  return <ApplianceCard macAddress={macAddress} isPinned={isPinned} onPress={open} />;
}
