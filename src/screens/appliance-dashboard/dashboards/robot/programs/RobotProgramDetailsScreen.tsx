/*
 * Connects the program page with the route, the store and the navigation. The route names the
 * program and may bring options and rooms. The options in force are those chosen here or given by
 * the route, or else the ones that follow from the robot's expected parameters. Starting,
 * scheduling and saving as a favourite all use these options together with the route's rooms.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { commandValues } from '@/appliances/model/commandValues';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { FavouriteNameDialog } from '@/programs/favourites/components/FavouriteNameDialog';
import { MissingProgramPage } from '@/programs/favourites/components/MissingProgramPage';
import { RemoveFavouriteDialog } from '@/programs/favourites/components/RemoveFavouriteDialog';
import { programsSlice } from '@/programs/state/programsSlice';
import { useCatalogueStatus } from '../../../components/useCatalogueStatus';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { usePlainStart } from '../../../components/usePlainStart';
import { choicesOf, optionsOf, type CleaningOptions } from '../model/cleaningOptions';
import { placesOf, roomsText } from '../model/rooms';
import { OptionsPicker } from './OptionsPicker';
import { programDetailsStatus, RobotProgramDetails } from './RobotProgramDetails';
import { useRobotPrograms } from './useRobotPrograms';

/** A program of the active robot. It can be configured, started, saved as a favourite, or scheduled. */
export function RobotProgramDetailsScreen() {
  // The list of programs passes the name alone, while a favourite also brings options, rooms and
  // its id. `rooms` stays a string here and is parsed where indices are needed.
  const { programName, options: given, rooms, favoriteId = '' } = useKuvRoute<'RobotProgramDetails'>().params;
  const macAddress = useMacAddress();
  const { programs, running } = useRobotPrograms();
  const program = programs.find(([name]) => name === programName)?.[1];
  // `shallowEqual` compares the contents, so a new object with the same options doesn't cause
  // another render.
  const kept = useAppSelector((state) => optionsOf(program, expectedParameters(state, macAddress)), shallowEqual);
  // Undefined means that the page still follows the robot's own settings. The first change stores
  // a complete set of options, and later changes of the robot's settings no longer show.
  const [chosen, setChosen] = useState<CleaningOptions | undefined>(given);
  // Read from the store, so the heart changes as soon as the favourite is gone.
  const isStored = useAppSelector((state) => !!programsSlice.selectors.getFavoriteCommand(state, favoriteId));
  // The heart opens the removal dialog for a stored favourite with unchanged options, and the
  // naming dialog otherwise. As options are compared by content, going from '3' to '1' and back to
  // '3' makes it the stored favourite again.
  const [isNaming, setIsNaming] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const outOfReach = useOutOfReachReason();
  const { start, isStarting } = usePlainStart(showDashboard);
  const status = useCatalogueStatus({ title: 'COOKING_DETAIL.UNKNOWN', description: 'FAVOURITES.UNKNOWN_PROGRAM' });
  // Has to stay below the hooks, because React needs the same hooks in every render and the
  // program can turn up later.
  if (!program) return <MissingProgramPage favoriteId={favoriteId} {...status} />;

  const options = chosen ?? kept;
  // The route's `rooms` come last, so they win over any that `choicesOf` might return.
  const choices = { ...choicesOf(program, options), rooms };
  const title = translate(program.prStr ?? programName);
  // With other options it's another one, which can be saved too.
  const isFavourite = isStored && shallowEqual(chosen, given);
  return (
    <>
      <RobotProgramDetails
        title={title}
        description={translate((program.description as string | undefined) ?? '')}
        rooms={roomsText(placesOf(rooms))}
        status={running === programName ? programDetailsStatus.ACTIVE : programDetailsStatus.INACTIVE}
        options={<OptionsPicker program={program} options={options} onChange={setChosen} />}
        isFavourite={isFavourite}
        onHeartPress={() => (isFavourite ? setIsRemoving(true) : setIsNaming(true))}
        buttons={{
          buttonPrimary: {
            label: translate('ROBOT_CMD&CTRL.COMMANDS.START'),
            isDisabled: !!outOfReach,
            disabledReason: outOfReach,
            isLoading: isStarting,
            onPress: () => start({ definition: program, choices }),
            testID: 'start-program',
          },
          buttonSecondary: {
            label: translate('ROBOT_CMD&CTRL.COMMANDS.DELAYED_START'),
            // The schedule takes the rooms as indices, so "1,4" becomes [1, 4]. A start and a
            // favourite get them as the string within `choices`.
            onPress: () =>
              NavigationService.navigate(Screen.AddProgramSchedule, {
                item: { programName, options, rooms: placesOf(rooms) },
                fromDetail: true,
              }),
            testID: 'plan-program',
          },
        }}
      />
      <FavouriteNameDialog
        isVisible={isNaming}
        command={{ command: { programName, parameters: commandValues(program.parameters, { choices }) } }}
        onClose={() => setIsNaming(false)}
      />
      <RemoveFavouriteDialog isVisible={isRemoving} favoriteId={favoriteId} onClose={() => setIsRemoving(false)} />
    </>
  );
}
