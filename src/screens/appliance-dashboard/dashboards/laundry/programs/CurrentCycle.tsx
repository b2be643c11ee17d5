import { View } from 'react-native';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { programsSlice } from '@/programs/state/programsSlice';
import { favouriteLike } from '../model/shelfCommands';
import { getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';
import { FavoriteCard } from './FavoriteCard';
import { useProgramCard } from './useProgramCard';

/** The program that runs or waits, with what it was started with. */
export function CurrentCycle({ facts }: { facts: DashboardFacts }) {
  const cycle = useAppSelector((state) => getRunningCycle(state, facts.macAddress));
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const cardOf = useProgramCard();
  if (!cycle) return null;
  const command = { programName: cycle.programName, parameters: cycle.parameters };
  return (
    <View>
      <Heading bold title={translate('WASHING_CMD&CTRL.DASHBOARD_TITLES.CURRENT_CYCLE')} />
      <FavoriteCard {...cardOf(favouriteLike(command, favourites) ?? { command })} reversed testID="current-cycle" />
    </View>
  );
}
