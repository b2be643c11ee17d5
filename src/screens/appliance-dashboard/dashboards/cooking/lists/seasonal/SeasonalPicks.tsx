/*
 * Requests the seasonal recipes and draws the first few from the store as columns of equal width,
 * each of which opens its recipe. The request and the drawing meet only in the store, so the row
 * is empty until recipes arrive there.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { hobsSlice } from '../../state/hobsSlice';
import { useOpenRecipe } from '../useOpenRecipe';
import { useSeasonalRecipes } from './useSeasonalRecipes';

const SHOWN = 3;

/** Some of the seasonal recipes, side by side. */
export function SeasonalPicks() {
  // Called for its effect, which requests the first page. The returned loader for further pages
  // isn't needed here.
  useSeasonalRecipes();
  const openRecipe = useOpenRecipe();
  const { data } = useAppSelector(hobsSlice.selectors.getSeasonalRecipes);
  return (
    <Box flexDirection="row" gap={8} marginTop={12}>
      {data.slice(0, SHOWN).map((recipe) => (
        <Box key={recipe.idRef} flex={1} gap={8} accessibilityRole="button" onPress={() => openRecipe(recipe)}>
          <Picture
            source={contentPicture('recipe', recipe.image)}
            height={96}
            borderRadiusKey="kuv_sem_border_radius_lg"
          />
          <Typography variant="body_sm_bold" textAlign="center">
            {translate(recipe.title)}
          </Typography>
        </Box>
      ))}
    </Box>
  );
}
