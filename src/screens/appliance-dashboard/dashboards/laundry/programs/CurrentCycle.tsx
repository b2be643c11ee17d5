import { View } from 'react-native';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { programsSlice } from '@/programs/state/programsSlice';
import { useActiveApplianceLastCommandsSent } from '@/programs/useActiveApplianceLastCommandsSent';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import { favouriteLike } from '../model/shelfCommands';
import { getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';
import { getDemoLoadCapacity } from '../state/washingSlice';
import { FavoriteCard } from './FavoriteCard';
import { useProgramCard } from './useProgramCard';

/** The program that runs or waits, with what it was started with. */
export function CurrentCycle({ facts }: { facts: DashboardFacts }) {
  const cycle = useAppSelector((state) => getRunningCycle(state, facts.macAddress));
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const demoLoad = useAppSelector((state) => getDemoLoadCapacity(state, facts.macAddress, cycle?.parameters.prCode));
  const sent = useActiveApplianceLastCommandsSent();
  const cardOf = useProgramCard();
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  if (!cycle) return null;

  const { programName, parameters, activityStarted } = cycle;
  // The appliance reports a stain's treatment, which several stains share. Its name went with the start.
  const ancillaryParameters =
    activityStarted && sent?.programName === programName ? sent.ancillaryParameters : undefined;
  const command = { programName, parameters, ancillaryParameters };
  const program = favouriteLike(command, favourites) ?? { command };
  const currentRunCommand = { parameters, attributes: activityStarted ? {} : { channel: 'appliance' } };
  const card = cardOf(program);
  return (
    <View>
      <Heading bold title={translate('WASHING_CMD&CTRL.DASHBOARD_TITLES.CURRENT_CYCLE')} />
      <FavoriteCard
        {...card}
        data={card.data && demoLoad ? { ...card.data, loadCapacity: demoLoad } : card.data}
        reversed
        onDetailPress={() => navigateToProgramDetail({ program, currentRunCommand })}
        testID="current-cycle"
      />
    </View>
  );
}
