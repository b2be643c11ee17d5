/*
 * Shows one of two lists, chosen by `isJollySection`: the recipes in `hobsSlice` or the functions
 * stored in the oven. A status from `useOvenFunctionsStatus` takes the place of the whole page.
 * Otherwise the cards or an empty state are drawn, and the person's own section adds a button for
 * a new recipe and, except on hobs, a link to the personal durations.
 */
import { useIsFocused } from '@react-navigation/native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { HOBTutorials, TutorialsType } from '../../../hobs/tutorials/HOBTutorials';
import { getCanAppendJollyFunction } from '../../../ovens/state/ovenFacts';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { CardWithIcon } from '../../cards/CardWithIcon';
import { useOvenFunctionsStatus } from '../../own/useOvenFunctionsStatus';
import { hobsSlice } from '../../state/hobsSlice';
import { OwnRecipeCard, type ListedRecipe } from './OwnRecipeCard';

/**
 * One shared array, because a selector that returned a new `[]` each time would redraw the
 * component after every store change.
 */
const NONE: readonly ListedRecipe[] = [];

/** The stored functions are used only while the oven reports the package that they belong to. */
const getJollyFunctions = (state: AppState) =>
  (getCanAppendJollyFunction(state) && ovenFeaturesSlice.selectors.getJollyFunction(state)?.functions) || NONE;

/**
 * Pairs of title and description. Without a description, undefined is passed on and nothing is
 * translated.
 */
const emptyTexts = {
  unknown: ['OWN_RECIPES.NOT_LOADED', undefined],
  own: ['OV.EMPTY_STATE.NO_RECIPES', 'OV.EMPTY_STATE.START_CREATING_RECIPES'],
  jolly: ['OV.EMPTY_STATE.NO_JOLLY_RECIPES', 'OV.EMPTY_STATE.NO_JOLLY_RECIPES_SUBTITLE'],
} as const;

/** The person's own recipes, or those of them that are stored in the oven. */
export function OwnRecipes({ isJollySection, showOwn }: { isJollySection: boolean; showOwn: () => void }) {
  // Reads the prop as well as the state, so switching the section changes the list in the same
  // render.
  const recipes = useAppSelector((state): readonly ListedRecipe[] =>
    isJollySection ? getJollyFunctions(state) : hobsSlice.selectors.getUcreateRecipes(state),
  );
  const isHob = useAppSelector(getActiveApplianceType) === 'IH';
  const isFocused = useIsFocused();
  // Hooks must run in the same order on each render, so this is called for both sections and told
  // which one is shown.
  const awaited = useOvenFunctionsStatus(isJollySection);
  const haveOwnCome = useAppSelector(hobsSlice.selectors.haveOwnRecipesCome);
  // An empty own list starts as "unknown" and turns into "own" once an answer has been stored,
  // even an empty one. The oven's section doesn't look at that flag.
  const [title, description] = emptyTexts[isJollySection ? 'jolly' : haveOwnCome ? 'own' : 'unknown'];

  // A stored function opens in the editor with its id unchanged. An own recipe opens its detail
  // page, which gets the id as a string and the title as the card shows it, already translated in
  // demo mode.
  const open = ({ id }: ListedRecipe, name: string) =>
    isJollySection
      ? NavigationService.navigate('AddRecipe', { id, isEditingJollyFunction: true })
      : NavigationService.navigate(Screen.RecipeCustomDetail, { id: String(id), title: name });

  // Returns only after the last hook, since an earlier exit would change their number between
  // renders.
  if (awaited) return <PageStatus {...awaited} />;
  return (
    <Box gap={12} paddingBottom={150}>
      {recipes.map((recipe) => (
        <OwnRecipeCard key={recipe.id} recipe={recipe} onOpen={(name) => open(recipe, name)} />
      ))}
      {recipes.length === 0 && (
        <EmptyState
          illustrationName="GROCERIES"
          title={translate(title)}
          description={description && translate(description)}
          button={isJollySection ? { label: translate('RECIPES_TAB.SHELF.OWN'), onPress: showOwn } : undefined}
        />
      )}
      {!isJollySection && (
        <ActionButton
          label={translate('RECIPES_TAB.CREATE')}
          iconMonochromeName="icon.commmon.plus"
          isFullWidth
          onPress={() => NavigationService.navigate('AddRecipe')}
          testID="create-recipe"
        />
      )}
      {!isJollySection && !isHob && (
        <CardWithIcon
          icon="icon.cross.time"
          title={translate('RECIPES_TAB.DURATIONS')}
          description={translate('RECIPES_TAB.DURATIONS_DESCRIPTION')}
          onPress={() => NavigationService.navigate('PersonalizedHabitsScreen')}
          testID="personal-durations"
        />
      )}
      {isHob && <HOBTutorials type={TutorialsType.U_CREATE} isVisible={isFocused} />}
    </Box>
  );
}
