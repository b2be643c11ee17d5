import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';

/** A red badge on the picture of a heater that can't be controlled. Pressing it opens the help. */
export function ReachBadge({ macAddress }: { macAddress: string }) {
  const reach = useReach(macAddress);
  if (canDrive(reach)) return null;
  return (
    <ButtonCircleIcon
      noShadow
      isBgRed
      iconName="antenna-no-signal"
      accessibilityLabel={translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)}
      onPress={() => NavigationService.navigate(Screen.NotConnectedApplianceTroubleshooting)}
      testID="out-of-reach"
    />
  );
}
