/*
 * Draws pages of recipe tiles in a swiped carousel. The pages arrive ready-made in `data`; large
 * text breaks them up into pages of one recipe each, in the same order. The carousel takes its
 * size as numbers, so width and height are worked out here from the window, the text size and the
 * number of title rows.
 */
import { memo } from 'react';
import { useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import type { CookedRecipe, Recipe } from '@/services/model/records/Recipe';
import { RecipeTile } from '../../cards/RecipeTile';
import { recipesIn } from '../model/recipeEntries';

interface RecipesCarouselProps {
  /** The result of `getGroupedArrayCarousel`. */
  data: readonly (readonly CookedRecipe[])[];
  onItemPress: (recipe: Recipe) => void;
  carouselContainerStyle?: StyleProp<ViewStyle>;
  titleRows?: number;
}

const MARGIN = 16;
const PICTURE = 132;
const TEXTS = 64;
const TITLE_ROW = 24;
const WIDEST_PAGE = 640;

/** A carousel with two recipes per page, or one if the text is large, over the full width of the screen. */
export const RecipesCarousel = memo(function RecipesCarousel(props: RecipesCarouselProps) {
  const { data, onItemPress, carouselContainerStyle, titleRows = 1 } = props;
  const width = Math.min(useWindowDimensions().width, WIDEST_PAGE);
  // Only the part for the texts goes through useTextSize; the picture keeps its height. Two title
  // rows make that part 64 + 2 × 24 = 112 before it's adapted.
  const height = PICTURE + useTextSize(TEXTS + titleRows * TITLE_ROW);
  const isLargeText = useIsLargeText();
  // Two tiles share a page with three margins, so each gives up one and a half. At a width of 400
  // a tile gets 200 − 24 = 176, and 16 + 176 + 16 + 176 + 16 is 400 again; a single tile gets 400
  // − 32 = 368. The negative margin lets the carousel reach 16 beyond its parent on both sides.
  return (
    <CarouselViewReanimated
      data={isLargeText ? data.flat().map((entry) => [entry]) : data}
      width={width}
      height={height}
      loop={false}
      paginated
      style={[{ marginHorizontal: -MARGIN }, carouselContainerStyle]}
      renderItem={({ item: page }) => (
        <Box flexDirection="row" gap={MARGIN} paddingLeft={MARGIN} paddingBottom={10}>
          {recipesIn(page).map((recipe) => (
            <Box key={recipe.idRef} width={isLargeText ? width - 2 * MARGIN : width / 2 - 1.5 * MARGIN}>
              <RecipeTile recipe={recipe} onPress={onItemPress} titleRows={titleRows} />
            </Box>
          ))}
        </Box>
      )}
    />
  );
});
