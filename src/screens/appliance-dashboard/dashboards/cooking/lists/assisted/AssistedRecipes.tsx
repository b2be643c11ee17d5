import { useEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Recipe } from '@/services/model/records/Recipe';
import { refrigeratorSlice } from '../../../refrigerators/state/refrigeratorSlice';
import { CardAction } from '../../cards/CardAction';
import { IconLine } from '../../cards/IconLine';
import { PlayBadge } from '../../cards/PlayBadge';
import { effortOf } from '../model/effortOf';
import { useRequestStatus } from '../useRequestStatus';

const { actions, selectors } = refrigeratorSlice;

const courseOf = ({ course }: Recipe) => course ?? 'GLOBALS.GENERAL.OTHERS';

/** A recipe as a row. */
const RecipeCard = ({ recipe, onPress }: { recipe: Recipe; onPress: () => void }) => (
  <CardFrame flexDirection="row" minHeight={100} borderRadius={10} onPress={onPress} testID={`recipe-${recipe.idRef}`}>
    <Box width={100} alignItems="center" paddingTop={6}>
      <Picture source={contentPicture('recipe', recipe.image)} position="absolute" top={0} />
      {!!recipe.video && <PlayBadge />}
    </Box>
    <Box flex={1} justifyContent="space-between" gap={4} padding={8} paddingLeft={12}>
      <Typography variant="body_sm_bold" lineHeight={24} numberOfLines={useIsLargeText() ? undefined : 2}>
        {translate(recipe.title)}
      </Typography>
      <IconLine icon="icon.cross.time" text={effortOf(recipe)} isSmall />
      <CardAction label={translate('GLOBALS.GENERAL.DETAILS')} />
    </Box>
  </CardFrame>
);

/** The recipes with steps that the refrigerator does, grouped by course. */
export function AssistedRecipes() {
  const dispatch = useAppDispatch();
  const recipes = useAppSelector(selectors.getRefRecipeStored);
  const status = useRequestStatus('assistedRecipes');
  useEffect(() => void dispatch(actions.retrieveAllRecipes()), [dispatch]);

  function open(recipe: Recipe) {
    dispatch(actions.retrieveAssistedRecipeDetail({ id: recipe.idRef }));
    NavigationService.navigate('AssistedRecipeDetail', { id: recipe.idRef });
  }

  return (
    <PageFrame
      title={translate('IH.DASHBOARD_MENU.RECIPES')}
      subtitle={translate('ASSISTED_RECIPES_LIST.SUBTITLE')}
      status={recipes.length > 0 ? undefined : (status ?? 'empty')}
      onRetry={() => dispatch(actions.retrieveAllRecipes())}
      emptyState={{ illustrationName: 'GROCERIES', description: translate('IH.EMPTY_STATE.NO_RECIPES') }}
    >
      <Box gap={24} paddingBottom={80}>
        {[...new Set(recipes.map(courseOf))].map((course) => (
          <Box key={course} gap={16}>
            <Box gap={8}>
              <Typography variant="body_md_bold" headingLevel={2}>
                {translate(course)}
              </Typography>
              <Box height={1} backgroundColor={colors.lightGray} />
            </Box>
            {recipes
              .filter((recipe) => courseOf(recipe) === course)
              .map((recipe) => (
                <RecipeCard key={recipe.idRef} recipe={recipe} onPress={() => open(recipe)} />
              ))}
          </Box>
        ))}
      </Box>
    </PageFrame>
  );
}
