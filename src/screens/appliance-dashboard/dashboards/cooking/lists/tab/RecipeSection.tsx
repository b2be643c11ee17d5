/*
 * Draws one titled row of recipes, or nothing. The icon, title, link and empty text come from the
 * section's entry in `recipeSections`, the recipes and the loading flag from the caller. An empty
 * section with an `emptyText` shows its card, even while loading; one without shows the loading
 * carousel, or disappears once loading is over. A pressed tile goes to the handler from
 * `useOpenRecipe`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { Recipe } from '@/services/model/records/Recipe';
import { RecipeTile } from '../../cards/RecipeTile';
import { EmptyRecipesCard } from '../carousels/EmptyRecipesCard';
import { SectionHeader } from '../SectionHeader';
import { useOpenRecipe } from '../useOpenRecipe';
import { recipeSections, type EnumCarouselRecipes } from './recipeSections';

interface RecipeSectionProps {
  section: EnumCarouselRecipes;
  recipes: readonly Recipe[];
  recipesLength?: number;
  isLoading?: boolean;
}

/** A row of recipes. It's hidden if the cloud has returned none. */
export function RecipeSection({ section, recipes, recipesLength, isLoading = false }: RecipeSectionProps) {
  const { sectionIcon, sectionTitle, moreScreen, moreScreenId, emptyText } = recipeSections[section];
  // Called before the early return below, as React needs the same hooks in each render.
  const openRecipe = useOpenRecipe();
  const isEmpty = recipes.length === 0;
  if (isEmpty && !emptyText && !isLoading) return null;

  // False only for an empty section with a card: empty FAVORITES loses its link, while VIDEO keeps
  // it during loading.
  const showMoreButton = !isEmpty || !emptyText;
  const link = moreScreen && {
    label: translate('GLOBALS.GENERAL.SEE_ALL'),
    onPress: () => NavigationService.navigate(moreScreen),
    testID: moreScreenId,
  };
  return (
    <Box gap={isEmpty ? 8 : 0} testID={`recipes-${section}`}>
      <SectionHeader
        icon={sectionIcon}
        title={translate(sectionTitle)}
        count={recipesLength}
        link={showMoreButton ? link : undefined}
      />
      {isEmpty && emptyText ? (
        <EmptyRecipesCard text={emptyText} />
      ) : (
        <CardCarousel
          data={recipes}
          width={164}
          isLoading={isEmpty}
          renderItem={(recipe) => <RecipeTile recipe={recipe} onPress={openRecipe} />}
        />
      )}
    </Box>
  );
}
