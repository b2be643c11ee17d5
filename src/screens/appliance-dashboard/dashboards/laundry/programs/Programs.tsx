/*
 * Renders the program area of the laundry dashboard: a drying proposal if there is one, the shelf
 * of recent and favourite programs, and below it the first programs, a loading skeleton or a note.
 * The proposal, the recent runs and the favourites all pass through `startable`, which joins the
 * card's content from `useProgramCard` with the state of the start button. The reach and the facts
 * decide whether a start is blocked, so that obstacle is the same for all these cards. Only the
 * check for an unknown program differs from card to card.
 */
import { View } from 'react-native';
import { ProgramShelf } from '@/_shared/blocks/program-cards/ProgramShelf';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { nearDayText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { liftedFilters } from '@/programs/list/model/filterRules';
import { programsSlice } from '@/programs/state/programsSlice';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useShelves } from '../../../components/useShelves';
import { useNavigateToProgramList } from '../../../frame/useNavigateToProgramList';
import { canDrive, type Reach } from '../../../model/reach';
import { startOnCard } from '../../../model/startOnCard';
import { phaseTitleOf, takesProgram } from '../model/headerRules';
import { favouriteLike, lastCommandsToShow } from '../model/shelfCommands';
import type { Starter } from '../start/useLaundryStart';
import type { DashboardFacts } from '../state/dashboardFacts';
import { FavoriteCard, toProgramCard } from './FavoriteCard';
import { FirstPrograms } from './FirstPrograms';
import { useDryingProposal } from './useDryingProposal';
import { useProgramCard } from './useProgramCard';
import { washDashboardTabs } from './washDashboardTabs';

const { getProgramRequestOf } = appliancesSlice.selectors;

/**
 * The values serve only as React keys. The length sets how many placeholder rows stand in for the
 * programs while they load.
 */
const LOADING_ROWS = [1, 2, 3, 4, 5];

interface Props {
  facts: DashboardFacts;
  reach: Reach;
  starter: Starter;
}

/** The text key of why no program can be started now. */
function obstacleOf(facts: DashboardFacts, reach: Reach) {
  // The reach is checked first, so an appliance that can't be driven gets the title of its reach
  // even if its phase would also refuse a program. The key is built from the value, so a new
  // `Reach` that `canDrive` refuses needs a text that ends in `_TITLE`.
  if (!canDrive(reach)) return `APPLIANCE_DASHBOARD.${reach}_TITLE`;
  return takesProgram(facts) ? undefined : phaseTitleOf(facts);
}

/** The programs that can be started: recent ones and favourites directly, the others from their page. */
export function Programs({ facts, reach, starter }: Props) {
  const dispatch = useAppDispatch();
  const { goToProgramList } = useNavigateToProgramList();
  const filters = useAppSelector(programsSlice.selectors.getAllProgramsFilters);
  const programs = useAppSelector(getStartProgram);
  // This matters only as long as `programs` is missing: a running request shows the skeleton, and
  // any other state shows the note.
  const areLoading = useAppSelector((state) => getProgramRequestOf(state, facts.macAddress) === 'loading');
  const { last, favourites } = useShelves(facts.macAddress, facts.unit);
  const proposal = useDryingProposal(facts);
  const cardOf = useProgramCard();
  const today = useToday();

  function startable(entry: FavoriteCommand) {
    const programName = entry.command?.programName ?? '';
    // Before the programs have arrived nothing counts as unknown, so cards aren't blocked just
    // because the list is still loading.
    const isUnknown = programs && !programs[programName];
    // A general obstacle wins over the unknown program. For an appliance out of reach, the card
    // tells about the reach even if the program is missing as well.
    const obstacle = obstacleOf(facts, reach) ?? (isUnknown ? 'LAUNDRY.UNKNOWN_PROGRAM' : undefined);
    const onPress = () => starter.start(entry);
    const start = { obstacle: obstacle && translate(obstacle), isStarting: starter.isStarting, onPress };
    // The props for the start are spread last, so they win over props of the same name from the
    // card's description.
    return { ...cardOf(entry), ...startOnCard(programName, start) };
  }

  // A past run for which `favouriteLike` finds a favourite is shown as that favourite, with its
  // name. `textContent` has to come after the spread: there the day of the run replaces the text
  // from `describeProgram`, such as a special program's description.
  const lastCards = lastCommandsToShow(last.history, facts.unit).map((command) => ({
    ...startable(favouriteLike(command, favourites.commands) ?? { command }),
    textContent: nearDayText(command.timestamp, today),
  }));

  /** The list keeps its filters otherwise. This doesn't count as the person's own use of them, which ends their tips. */
  function showAllPrograms() {
    // The lifted filters have to be in the store first, as the next action carries no filters of
    // its own. In the other order the list would be filtered by the old ones.
    dispatch(programsSlice.actions.updateAllProgramsFilters(liftedFilters(filters)));
    dispatch(programsSlice.actions.filterAllPrograms());
    goToProgramList();
  }
  // The entries are taken by position, so their order in `washDashboardTabs` can't change without
  // changing this line.
  const [lastTab, favouritesTab, seeAll] = washDashboardTabs(showAllPrograms);
  const emptyState = {
    button: { label: translate('GLOBALS.GENERAL.GO_TO_PROGRAMS'), onPress: showAllPrograms },
  };

  return (
    <>
      {proposal && (
        <View>
          <Heading bold title={translate('LAUNDRY.DRYING_PROPOSAL')} />
          <FavoriteCard {...startable(proposal)} reversed />
        </View>
      )}
      <ProgramShelf
        last={{ ...last, emptyState, label: translate(lastTab.title), cards: lastCards.map(toProgramCard) }}
        favourites={{
          ...favourites,
          emptyState,
          label: translate(favouritesTab.title),
          cards: favourites.commands.map(startable).map(toProgramCard),
        }}
      />
      {programs ? (
        <FirstPrograms facts={facts} seeAll={{ label: translate(seeAll.title), onPress: seeAll.navigationAction }} />
      ) : areLoading ? (
        <View>
          <Heading bold title={translate('APPLIANCE_DASHBOARD.PROGRAMS')} />
          <Box gap={2}>
            {LOADING_ROWS.map((row) => (
              <SkeletonBlock key={row} height={69} borderRadiusKey="kuv_sem_border_radius_md" />
            ))}
          </Box>
        </View>
      ) : (
        <ProgramsNote macAddress={facts.macAddress} />
      )}
    </>
  );
}
