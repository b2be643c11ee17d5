/*
 * Shows earlier starts and favourites as cards, and below them the first standard programs as a
 * list. Each card is read twice: once for display, with whatever programs are loaded by then, and
 * again when its start button is pressed, with the programs given at that moment. Both readings go
 * through the same function, so that a card shows and starts the same cooking. Pressing the card
 * itself only opens the page of its recipe or program.
 */
import { use } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { ProgramShelf } from '@/_shared/blocks/program-cards/ProgramShelf';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import type { AppState } from '@/app/core/AppState';
import { nearDayText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { isMW } from '@/appliances/model/ApplianceType';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { CANCEL } from '@/appliances/start/askInTurn';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useShelves } from '../../../components/useShelves';
import { startOnCard } from '../../../model/startOnCard';
import type { CookingCommand } from '../model/CookingCommand';
import { withCookingMinutes } from '../model/ovenMinutes';
import { DEFAULT_UCREATE_RECIPE_ID } from '../model/vocabulary';
import { ovenProgramIcon } from '../programIcons';
import { openCookingDraft } from '../programs/model/cookingDraft';
import { startProblem } from '../programs/model/startProblem';
import { useCookingStart } from '../programs/start/useCookingStart';
import { getMicrowavePrograms, getOvenPrograms } from '../programs/state/cookingPrograms';
import { getProbesAtHand } from '../state/getProbeAtHand';
import { cookingFacts, cookingTitle, recipeOf } from './model/cookingFacts';
import { isSameCooking, lastStarts } from './model/lastStarts';
import { repeatedCommand } from './model/repeatedCommand';
import { openAllPrograms, openProgram, openRecipe, openRecipes } from './openCooking';
import { repeatedStart } from './repeatedStart';
import { cardStartMessage } from './startMessages';

const FIRST_PROGRAMS = 4;

/** An earlier start as the pages show it, for which the programs may be needed. */
type Earlier = (programs: ApplianceCommands | undefined) => CookingCommand;

/** A card can't show the steps of an own recipe, nor several dishes, so these are only started from their pages. */
const fitsCard = (entry: CommandHistory | null) =>
  entry?.command?.parameters?.recipeId !== DEFAULT_UCREATE_RECIPE_ID &&
  !entry?.command?.ancillaryParameters?.multiLevelRecipes;

/** Recent and favourite programs that start with one tap, and the first programs of the appliance's panel. */
export function CookingPrograms({ oven }: { oven: ApplianceRecord }) {
  const { applianceTypeName: type, macAddress } = oven;
  const commands = useAppSelector(getActiveApplianceCommands);
  const options = useAppSelector(getCurrentApplianceTypeOptions);
  const probes = useAppSelector(getProbesAtHand);
  // The type only picks the selector. The hook itself is called either way, so the order of hooks
  // stays the same.
  const { standard } = useAppSelector(isMW(type) ? getMicrowavePrograms : getOvenPrograms);
  const store = useStore<AppState>();
  const tellReason = use(TellReasonContext);
  const { last, favourites } = useShelves(macAddress);
  const today = useToday();
  const { start, obstacle, isStarting } = useCookingStart({ questions: [cardStartMessage] });

  /** What a card shows and starts, which depends on the programs as soon as they are loaded. */
  function read(earlier: Earlier, programs: ApplianceCommands | undefined, probesAtHand = probes) {
    // While the programs aren't loaded, the lookup finds no program and the command is built
    // without one. A command without a name is looked up under the empty name.
    const { programName = '' } = earlier(programs);
    const program = programs?.startProgram?.[programName];
    const command = repeatedCommand(earlier(programs), program);
    const recipe = recipeOf(type, command);
    const title = cookingTitle(oven, command);
    // Without loaded programs there is nothing to check against, so the card reports no problem
    // yet. The check is made again at the start, when the programs are at hand.
    const problem = programs && startProblem(program, probesAtHand, { command });
    return { programName, command, recipe, title, problem };
  }

  // Builds the request at the moment of the start, or cancels it. The values the card was drawn
  // with may date from before the programs were loaded, so everything is read again. A problem
  // found only now is told to the user, since the button couldn't show it beforehand.
  function requestFor(earlier: Earlier, origin: SendCommandOrigin, programs: ApplianceCommands) {
    // Which probe the oven has is known by its programs, which may have come since the press.
    const { command, recipe, title, problem } = read(earlier, programs, getProbesAtHand(store.getState()));
    if (problem) {
      tellReason(translate(problem));
      return CANCEL;
    }
    // The origin is set last, so it replaces one that the earlier command may have carried.
    return repeatedStart({ command: { ...command, origin }, recipe, title }, { oven, programs, options });
  }

  // Combines what a card shows with its two actions, opening and starting. A favourite named
  // Sunday for a program titled Cake shows Cake below its name, while one named Cake shows nothing
  // there. An earlier start shows its day instead. An obstacle that holds for starting in general
  // is named before a problem of this program.
  function cardOf(earlier: Earlier, favourite: FavoriteCommand | undefined) {
    const { programName, command, recipe, title, problem } = read(earlier, commands);
    const origin = favourite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.LastProgram;
    return {
      title: favourite?.favouriteName || title,
      description: favourite
        ? favourite.favouriteName === title
          ? undefined
          : title
        : nearDayText(command.timestamp, today),
      facts: cookingFacts(type, command.parameters),
      isFavourite: !!favourite,
      // A recipe has its own page and takes precedence. Otherwise the program page opens with this
      // command, and with the favourite's id if there is one.
      onPress: () =>
        recipe ? openRecipe(recipe) : openProgram(type, { selectedProgram: { command }, favoriteId: favourite?.id }),
      ...startOnCard(programName, {
        obstacle: obstacle ?? (problem && translate(problem)),
        isStarting,
        // A function is passed on rather than a finished request, so that the request is built
        // from the programs available when the start goes ahead.
        onPress: () => start((programs) => requestFor(earlier, origin, programs)),
      }),
    };
  }

  // Starts that don't fit a card are taken out before lastStarts sees them, so they can't stand in
  // for one that does fit.
  const lastCards = lastStarts(last.history.filter(fitsCard)).map((sent) => {
    // A microwave's start is used as it was sent. For other types the minutes are worked out with
    // the programs, so the result can change once these are loaded, which is why this is a
    // function and not a value.
    const earlier: Earlier = (programs) => (isMW(type) ? sent : withCookingMinutes(sent, programs));
    // An earlier start that equals a favourite takes over its name, its mark and its id, and is
    // then sent with the favourite's origin. The comparison uses the command as converted above.
    const isSame = ({ command }: FavoriteCommand) => isSameCooking(command, earlier(commands));
    return cardOf(earlier, favourites.commands.find(isSame));
  });
  // A favourite's command doesn't depend on the programs, so the argument is ignored. A favourite
  // without a command is read as an empty one.
  const favouriteCards = favourites.commands.map((favourite) => cardOf(() => favourite.command ?? {}, favourite));
  // The empty shelf and the link above the program list share this action, so both lead to the
  // same page.
  const button = { label: translate('GLOBALS.GENERAL.GO_TO_PROGRAMS'), onPress: () => openAllPrograms(type) };
  const first = standard.slice(0, FIRST_PROGRAMS);

  return (
    <>
      <ProgramShelf
        last={{
          ...last,
          cards: lastCards,
          emptyState: { illustrationName: 'NO_DISHES', title: translate('OV.EMPTY_STATE.PROGRAMS'), button },
        }}
        favourites={{
          ...favourites,
          cards: favouriteCards,
          emptyState: {
            title: translate('OV.EMPTY_STATE.FAVORITES'),
            button: { label: translate('OV.EMPTY_STATE.GO_RECIPES'), onPress: openRecipes },
          },
        }}
      />
      {!commands && <ProgramsNote macAddress={macAddress} />}
      {first.length > 0 && (
        <View>
          <Heading
            bold
            title={translate('APPLIANCE_DASHBOARD.PROGRAMS')}
            link={{ label: translate('GLOBALS.GENERAL.SEE_ALL'), onPress: button.onPress }}
          />
          <List.Item>
            {first.map((program) => {
              const { programName } = program;
              // The draft is made from just the name and the program. Title, facts and the page
              // that opens all use this one command, so the page starts from the values the row
              // has shown.
              const { command } = openCookingDraft({ command: { programName } }, program);
              const facts = cookingFacts(type, command.parameters).map(({ text }) => text);
              return (
                <Item.Semantic
                  key={programName}
                  title={cookingTitle(oven, command)}
                  description={facts.join(' · ')}
                  leadingIcon={{ iconMonochromeName: ovenProgramIcon(programName) }}
                  interactionType="navigation"
                  onPress={() => openProgram(type, { selectedProgram: { command } })}
                  testID={`program-${programName}`}
                />
              );
            })}
          </List.Item>
        </View>
      )}
    </>
  );
}
