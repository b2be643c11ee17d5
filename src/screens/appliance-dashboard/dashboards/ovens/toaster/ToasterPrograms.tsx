/*
 * Shows two shelves of cards, for the last and the favourite items, above a list of all programs
 * that can be started. Everything takes the same path: an item becomes a card through toasterCard,
 * and useToasterStart adds its press handler and the obstacle. The shelves then turn it into card
 * props, while the list draws a row. If the start programs aren't available, a note takes the
 * place of the list and the shelves stay.
 */
import { View } from 'react-native';
import { ProgramShelf } from '@/_shared/blocks/program-cards/ProgramShelf';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { useShelves } from '../../../components/useShelves';
import { startablePrograms } from '../../../model/programFacts';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { cookingFacts } from '../dashboard/model/cookingFacts';
import { lastStarts } from '../dashboard/model/lastStarts';
import type { CookingCommand } from '../model/CookingCommand';
import { recipeItems, toasterCard, type ToasterItem } from './model/toasterCard';
import { asProgramCard } from './ToasterProgramCard';
import { useToasterStart } from './useToasterStart';

const openRecipes = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.KsdaRecipesScreen });

/**
 * Keeps only the name and the parameters of a stored command, so toasterCard reads its settings
 * from `parameters`. The default turns a missing command into an item without a name.
 */
const programItem = ({ programName, parameters }: CookingCommand = {}): ToasterItem => ({
  command: { programName, parameters },
});

/** Recent and favourite programs and recipes, and all programs of the toaster. */
export function ToasterPrograms({ toaster }: { toaster: ApplianceRecord }) {
  const programs = useAppSelector(getStartProgram);
  const lastRecipes = useAppSelector(hobsSlice.selectors.getLastRecipes);
  const favouriteRecipes = useAppSelector(hobsSlice.selectors.getFavouriteRecipes);
  const { last, favourites } = useShelves(toaster.macAddress);
  // One function serves the shelves and the list, so the hook runs once here and not inside the
  // loops, where hooks aren't allowed.
  const startable = useToasterStart(toaster);

  // Recipes are shown once per title, at their first place: if the first and the third card are
  // the same recipe, findIndex gives 0 for the third, which isn't its place 2, and it's dropped.
  // Programs aren't compared, since the same one can occur with different settings. The line about
  // the bread or the mode is removed from recipe cards.
  const cardsOf = (items: readonly ToasterItem[], favoriteStatus: boolean) =>
    items
      .map((item) => toasterCard(item))
      .filter((card, place, all) => !card.isRecipe || all.findIndex(({ title }) => title === card.title) === place)
      .map((card) =>
        asProgramCard({ ...startable(card), ...(card.isRecipe && { programRecipe: undefined }), favoriteStatus }),
      );
  // Both shelves offer the way to the recipes when they are empty and differ only in their text
  // and picture.
  const emptyState = (title: string) => ({
    title: translate(title),
    button: { label: translate('OV.EMPTY_STATE.GO_RECIPES'), onPress: openRecipes },
  });
  // The order matters for the duplicates: if a recipe is in the history and also among the last
  // recipes, the card from the history comes first and is the one that stays.
  const lastItems = [...lastStarts(last.history).map(programItem), ...recipeItems(lastRecipes)];
  // Here too the commands come before the recipes, so a favourite command wins over a recipe with
  // the same title.
  const favouriteItems = [
    ...favourites.commands.map(({ command }) => programItem(command)),
    ...recipeItems(favouriteRecipes),
  ];

  return (
    <>
      <ProgramShelf
        last={{
          ...last,
          cards: cardsOf(lastItems, false),
          emptyState: { ...emptyState('TO.EMPTY_STATE.PROGRAMS'), illustrationName: 'NO_DISHES' },
        }}
        favourites={{
          ...favourites,
          cards: cardsOf(favouriteItems, true),
          emptyState: emptyState('OV.EMPTY_STATE.FAVORITES'),
        }}
      />
      {programs ? (
        <View>
          <Heading bold title={translate('APPLIANCE_DASHBOARD.PROGRAMS')} />
          <List.Item>
            {startablePrograms(programs).map(([programName, { parametersFlat }]) => {
              // The row uses the program's own flat parameters, so pressing it starts the program
              // with those values and without a choice of settings. The obstacle both disables the
              // row and is given as the reason.
              const { obstacle, onPress } = startable(toasterCard({ command: { programName, parametersFlat } }));
              const facts = cookingFacts('TO', parametersFlat).map(({ text }) => text);
              return (
                <Item.Semantic
                  key={programName}
                  title={translate(programName)}
                  description={facts.join(' · ')}
                  interactionType="navigation"
                  isEnabledByChildren={!obstacle}
                  disabledReason={obstacle}
                  onPress={onPress}
                  testID={`program-${programName}`}
                />
              );
            })}
          </List.Item>
        </View>
      ) : (
        <ProgramsNote macAddress={toaster.macAddress} />
      )}
    </>
  );
}
