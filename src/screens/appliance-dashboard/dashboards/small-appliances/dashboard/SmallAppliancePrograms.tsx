/*
 * Fills a shelf with the last and the favourite programs of a small appliance. `cardOf` makes a
 * card from a stored command for both lists: it looks up the program by its name, reads the values
 * and picks the texts. Pressing a card opens the program's details, and the start goes through
 * `useSmallStart`. That is called once for all cards, so its obstacle applies to each of them.
 */
import { ProgramShelf } from '@/_shared/blocks/program-cards/ProgramShelf';
import { nearDayText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useShelves } from '../../../components/useShelves';
import { startOnCard } from '../../../model/startOnCard';
import { lastStarts } from '../../ovens/dashboard/model/lastStarts';
import type { CookingCommand } from '../../ovens/model/CookingCommand';
import { factsOf, jugsOf, valuesOf } from '../programs/model/smallSettings';
import { useSmallStart } from '../programs/useSmallStart';

/** If the tab isn't loaded yet, it shows its own loading state. */
const openTab = (screen: RouteName) => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen });

interface SmallApplianceProgramsProps {
  macAddress: string;
  type: string;
}

/** Recent and favourite programs, which start with one tap. */
export function SmallAppliancePrograms({ macAddress, type }: SmallApplianceProgramsProps) {
  const programs = useAppSelector(getStartProgram);
  const { last, favourites } = useShelves(macAddress);
  const today = useToday();
  const { startProgram, obstacle, tooHotFor, isStarting } = useSmallStart(AnalyticsScreen.APPLIANCE_DASHBOARD);

  function cardOf(command: CookingCommand, favourite?: FavoriteCommand) {
    const { programName = '', parameters, timestamp } = command;
    // Undefined if there are no programs yet, and also if they don't include this name. Only the
    // second case is an obstacle of its own, hence the check of `programs` below.
    const program = programs?.[programName];
    const title = translate(programName);
    const origin = favourite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.LastProgram;
    // With `||`, so that an empty name falls back to the program's title too.
    const name = favourite?.favouriteName || title;
    // A favourite called "Breakfast" has its program's title below it. One without a name of its
    // own has nothing there, as it would repeat the title. A recent start tells its day. If
    // `tooHotFor` returns a text, that replaces any of these.
    const description = favourite ? (name === title ? undefined : title) : nearDayText(timestamp, today);
    // Without a known program there are no values and so no facts, but the card still has its
    // title.
    const values = program && valuesOf(program, parameters);
    return {
      title: name,
      description: tooHotFor(values?.tempSel) ?? description,
      facts: values ? factsOf(values, { applianceType: type, jug: jugsOf(program)[0] }) : [],
      isFavourite: !!favourite,
      // The stored parameters go along, so the details get the settings of this very command. The
      // id is set for favourites only.
      onPress: () =>
        NavigationService.navigate(Screen.KsdaProgramDetails, {
          selectedProgram: { programName, parameters },
          favoriteId: favourite?.id,
        }),
      ...startOnCard(programName, {
        obstacle: obstacle ?? (programs && !program ? translate('LAUNDRY.UNKNOWN_PROGRAM') : undefined),
        isStarting,
        // Sends the parameters as they were stored, not the `values` that the card's facts are
        // made from.
        onPress: () => startProgram({ programName, parameters, origin }),
      }),
    };
  }

  // The last starts are mapped with a function around `cardOf`. Passed directly, it would get the
  // index as its `favourite`, and from the second card on they would count as favourites.
  return (
    <>
      <ProgramShelf
        last={{
          ...last,
          cards: lastStarts(last.history).map((command) => cardOf(command)),
          emptyState: {
            illustrationName: 'NO_DISHES',
            title: translate('OV.EMPTY_STATE.PROGRAMS'),
            button: {
              label: translate('IH.DRAWER_START_PROGRAMS.BUTTON_CONFIRM'),
              variant: 'secondary',
              onPress: () => openTab(Screen.KsdaProgramList),
            },
          },
        }}
        favourites={{
          ...favourites,
          cards: favourites.commands.map((favourite) => cardOf(favourite.command ?? {}, favourite)),
          emptyState: {
            title: translate('OV.EMPTY_STATE.FAVORITES'),
            button: {
              label: translate('OV.EMPTY_STATE.GO_RECIPES'),
              variant: 'secondary',
              // Empty favourites lead to the recipes, while empty last starts lead to the list of
              // programs.
              onPress: () => openTab(Screen.KsdaRecipesScreen),
            },
          },
        }}
      />
      {!programs && <ProgramsNote macAddress={macAddress} />}
    </>
  );
}
