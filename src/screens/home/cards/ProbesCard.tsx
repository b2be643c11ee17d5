/*
 * Draws a single card for the cooking probes, whose picture and text switch from idle to working
 * as soon as one probe is cooking. A press opens the list of the group's items.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { probeSelectors } from '@/screens/appliance-dashboard/dashboards/ovens/probe/state/accessoriesSlice';
import { ActivityLine } from './ActivityLine';
import { ApplianceActivityStatusFactory } from './ApplianceActivityStatusFactory';
import { CardLayout } from './CardLayout';
import { useAddressesOf } from './useAddressesOf';

/** All cooking probes of the home, and how many of them are in use. */
export function ProbesCard() {
  // The title counts appliances of type SP, while the line below counts probe states from another
  // slice, so the two numbers change independently.
  const accessoryGroupNumber = useAddressesOf('SP').length;
  // Counting inside the selector yields a plain number, so a probe that changes between two states
  // other than COOKING doesn't re-render the card.
  const probesCooking = useAppSelector(
    (state) => Object.values(probeSelectors.getAllProbeStatus(state)).filter((is) => is === 'COOKING').length,
  );
  const isCooking = probesCooking > 0;
  return (
    <CardLayout
      name={translate('HUBS.CARD.PROBES', { count: accessoryGroupNumber })}
      picture={
        <ApplianceActivityStatusFactory
          type="SP"
          state={isCooking ? 'working' : 'idle'}
          workingState={isCooking ? 'active' : 'default'}
        />
      }
      onPress={() => NavigationService.navigate(Screen.GroupItemsList)}
      testID="probes"
    >
      <ActivityLine
        text={translate(isCooking ? 'HUBS.CARD.PROBES_COOKING' : 'ACCESSORY.ITEMS_GROUP.NO_ACTIVITIES', {
          count: probesCooking,
        })}
      />
    </CardLayout>
  );
}
