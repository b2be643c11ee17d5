/*
 * Shows an assisted recipe with its facts and its ingredients for a chosen number of people, and
 * leads into the walkthrough. `useAssistedRecipe` supplies the recipe, the number of people stored
 * earlier and the recipe's timer. A new choice stays in local state until the button stores it,
 * from where the walkthrough picks it up.
 */
import { useState } from 'react';
import { QuantityStepper } from '@/_shared/blocks/quantity-stepper/QuantityStepper';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { IngredientsList } from './IngredientsList';
import { isTimed } from './model/recipeSteps';
import { useAssistedRecipe } from './useAssistedRecipe';

/**
 * The recipe's own portions are added to these before sorting, so they can be chosen too: 3
 * portions give 1, 2, 3, 4, 6, 8. The Set keeps a number such as 4 from appearing twice.
 */
const PEOPLE = [1, 2, 4, 6, 8];

export function AssistedRecipeDetail() {
  const dispatch = useAppDispatch();
  const { id } = useKuvRoute<'AssistedRecipeDetail'>().params;
  const { recipe, page, nPeople, recipeTimer } = useAssistedRecipe(id);
  const [chosen, setChosen] = useState<number>();
  const title = translate('REF.RECIPES.RECIPE');
  // The hooks stand above this return, as React needs the same hooks in the same order on each
  // render.
  if (!recipe) return <PageFrame title={title} {...page} />;

  const { portions = 4, ingredients = [], steps = [], duration, difficulty } = recipe;
  // The choice made here goes first, then the stored number, then the recipe's portions. With 8
  // stored and 4 portions it's 8 until the stepper is used.
  const people = chosen ?? nPeople ?? portions;
  // `Number` keeps this an addition should a time be a text: '30' and '45' give 75 instead of
  // '03045'. Without timed steps the sum is 0, and the fact is left out.
  const inTheCold = steps.filter(isTimed).reduce((sum, { time }) => sum + Number(time), 0);
  // The names complete the translation keys under `REF.RECIPES.FACTS`, and their order is the
  // order on the page. A missing or zero value stays falsy, so its row isn't drawn.
  const facts = {
    READY_IN: duration && hoursAndMinutes(duration),
    IN_THE_COLD: inTheCold && hoursAndMinutes(inTheCold),
    DIFFICULTY: difficulty && translate(difficulty),
  };

  // A timer changes only the label. The press gives no step in either case, as the walkthrough
  // finds the place to resume by itself.
  const begin = {
    label: translate(recipeTimer ? 'REF.RECIPES.CONTINUE' : 'REF.RECIPES.BEGIN'),
    onPress() {
      // Stored before navigating, so the walkthrough has the number from its first render.
      dispatch(hobsSlice.actions.storeNumberPeople({ id, people }));
      NavigationService.navigate('AssistedRecipesWalkthrough', { id });
    },
  };

  return (
    <PageFrame title={title} buttons={steps.length > 0 ? { buttonPrimary: begin } : undefined}>
      <Picture source={contentPicture('recipe', recipe.image)} height={180} borderRadius={16} />
      <Box gap={4}>
        <SectionTitle variant="title_md">{translate(recipe.title)}</SectionTitle>
        {!!recipe.description && <Typography variant="body_md_regular">{translate(recipe.description)}</Typography>}
      </Box>
      <List.Item>
        {Object.entries(facts).map(
          ([name, value]) =>
            !!value && <Item.Inline key={name} title={translate(`REF.RECIPES.FACTS.${name}`)} feedback={value} />,
        )}
      </List.Item>
      <PageSection title={translate('REF.RECIPES.INGREDIENTS')}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingLeft={16}>
          <Typography variant="body_md_regular">{translate('REF.RECIPES.PEOPLE')}</Typography>
          <QuantityStepper
            initialValue={people}
            valuesList={[...new Set([...PEOPLE, portions])].sort((a, b) => a - b)}
            callbackFunction={(value) => typeof value === 'number' && setChosen(value)}
          />
        </Box>
        <IngredientsList ingredients={ingredients} people={people} portions={portions} />
      </PageSection>
    </PageFrame>
  );
}
