/*
 * Draws the card of the program that is running or scheduled, from what the store holds for the
 * appliance's address. While the programs are missing, a placeholder takes the card's place;
 * without a cycle or a command nothing is drawn. Pressing the card opens the program's details
 * together with the running command.
 */
import { View } from 'react-native';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { isDW } from '@/appliances/model/ApplianceType';
import { demoSlice } from '@/appliances/state/demoSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import { asRunningCommand } from '../model/runningCycle';
import { favouriteLike } from '../model/shelfCommands';
import { getLacksPrograms, getRunningCommand, getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';
import { getDemoLoadCapacity } from '../state/washingSlice';
import { FavoriteCard } from './FavoriteCard';
import { useProgramCard } from './useProgramCard';

/** The running or scheduled program with its settings. */
export function CurrentCycle({ facts }: { facts: DashboardFacts }) {
  // All hooks are called before the first early return, as React needs the same order of calls at
  // each rendering.
  const cycle = useAppSelector((state) => getRunningCycle(state, facts.macAddress));
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  // The demo's load belongs to a certain program, hence the code. Without a cycle the code is
  // undefined.
  const demoLoad = useAppSelector((state) => getDemoLoadCapacity(state, facts.macAddress, cycle?.parameters.prCode));
  const command = useAppSelector((state) => getRunningCommand(state, facts.macAddress));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const cardOf = useProgramCard();
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  const isLate = useAppSelector((state) => getLacksPrograms(state, facts.macAddress));
  const heading = <Heading bold title={translate('WASHING_CMD&CTRL.DASHBOARD_TITLES.CURRENT_CYCLE')} />;
  // Has to come before the check of `cycle` and `command`: otherwise the card's place would be
  // empty during loading and the page would jump later.
  if (isLate) {
    return (
      <View>
        {heading}
        <SkeletonBlock height={124} borderRadiusKey="kuv_sem_border_radius_lg" />
      </View>
    );
  }
  if (!cycle || !command) return null;

  // If a favourite matches the command, the card and the details show the favourite instead of the
  // bare command.
  const program = favouriteLike(command, favourites) ?? { command };
  // Passed separately to the details, since `program` may be a favourite and not the command that
  // is running.
  const currentRunCommand = asRunningCommand(cycle);
  const card = cardOf(program);
  return (
    <View>
      {heading}
      <FavoriteCard
        {...card}
        // The demo's programs end within minutes.
        duration={isDemoMode ? undefined : card.duration}
        // A dishwasher's load is in words.
        data={card.data && demoLoad && !isDW(card.applianceType) ? { ...card.data, loadCapacity: demoLoad } : card.data}
        reversed
        onDetailPress={() => navigateToProgramDetail({ program, currentRunCommand })}
        testID="current-cycle"
      />
    </View>
  );
}
