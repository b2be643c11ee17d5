import { View } from 'react-native';
import { ProgramShelf } from '@/_shared/blocks/program-cards/ProgramShelf';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { nearDayText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { isMW } from '@/appliances/model/ApplianceType';
import { requestOf, SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { GlyphMap } from '@/generated/icons/glyphs';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useShelves } from '../../../components/useShelves';
import type { CookingCommand } from '../model/CookingCommand';
import { DEFAULT_UCREATE_RECIPE_ID } from '../model/vocabulary';
import { getOVpayload } from '../ovenPayloads';
import { ovenProgramIcon } from '../programIcons';
import { startProblem } from '../programs/model/startProblem';
import { useCookingStart } from '../programs/start/useCookingStart';
import { getMicrowavePrograms, getOvenPrograms, getProbesAtHand } from '../programs/state/cookingPrograms';
import { cookingFacts, cookingTitle, recipeOf } from './model/cookingFacts';
import { isSameCooking, lastStarts } from './model/lastStarts';
import { repeatedCommand } from './model/repeatedCommand';
import { openAllPrograms, openProgram, openRecipe } from './openCooking';
import { cardStartMessage } from './startMessages';

const FIRST_PROGRAMS = 4;

/** Recent and favourite programs that start with one tap, and the first programs of the appliance's panel. */
export function CookingPrograms({ oven }: { oven: ApplianceRecord }) {
  const { applianceTypeName: type, macAddress } = oven;
  const commands = useAppSelector(getActiveApplianceCommands);
  const options = useAppSelector(getCurrentApplianceTypeOptions);
  const probes = useAppSelector(getProbesAtHand);
  const { standard } = useAppSelector(isMW(type) ? getMicrowavePrograms : getOvenPrograms);
  const { last, favourites } = useShelves(macAddress);
  const { start, obstacle, isStarting } = useCookingStart({ questions: [cardStartMessage] });

  function cardOf(earlier: CookingCommand, favourite: FavoriteCommand | undefined) {
    const { programName = '' } = earlier;
    const program = commands?.startProgram?.[programName];
    const command = repeatedCommand(earlier, program);
    const recipe = recipeOf(type, command);
    const title = cookingTitle(oven, command);
    const origin = favourite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.LastProgram;
    const problem = startProblem(program, probes, { command });
    const reason = obstacle ?? (problem && translate(problem));
    const payload = () => ({
      ...getOVpayload({ command: { ...command, origin } }, 'startProgram', commands, oven, options, {}, false, title),
      ...(recipe && { recipeId: recipe }),
    });
    return {
      title: favourite?.favouriteName || title,
      description: favourite ? (favourite.favouriteName === title ? undefined : title) : nearDayText(command.timestamp),
      facts: cookingFacts(type, command.parameters),
      isFavourite: !!favourite,
      onPress: () =>
        recipe ? openRecipe(recipe) : openProgram(type, { selectedProgram: { command }, favoriteId: favourite?.id }),
      button: {
        label: translate('APPLIANCE_DASHBOARD.START'),
        iconMonochromeName: GlyphMap.play,
        isDisabled: !!reason || isStarting,
        disabledReason: reason,
        onPress: () => start(requestOf(payload())),
        testID: `start-${programName}`,
      },
      testID: `card-${programName}`,
    };
  }

  // The person's own recipes have several steps, which a card can't show, so they are only started from their page.
  const lastCards = lastStarts(last.history)
    .filter(({ parameters }) => parameters?.recipeId !== DEFAULT_UCREATE_RECIPE_ID)
    .map((command) =>
      cardOf(
        command,
        favourites.commands.find((favourite) => isSameCooking(favourite.command, command)),
      ),
    );
  const favouriteCards = favourites.commands.map((favourite) => cardOf(favourite.command ?? {}, favourite));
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
          emptyState: { title: translate('OV.EMPTY_STATE.FAVORITES'), button },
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
            {first.map(({ programName, parameters, ancillaryParameters }) => {
              const command = {
                programName,
                parameters: commandValues(parameters),
                ancillaryParameters: ancillaryValues(ancillaryParameters),
              };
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
