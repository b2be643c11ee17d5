/*
 * Shows one recipe, taken from the hobs slice and matched against the id that the route or the
 * latest request gives. On mount, and when the id or the appliance changes, an effect requests the
 * recipe if it is neither stored nor already on its way. Until the matching recipe is there,
 * PageFrame shows the waiting, failed or empty state in place of RecipeView.
 */
import { useEffect, useEffectEvent } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { RecipeHeader } from '../../ovens/dashboard/RecipeHeader';
import { useRequestStatus } from '../lists/useRequestStatus';
import { cookingRequestsSlice } from '../state/cookingRequestsSlice';
import { getIsProbeAlone } from '../state/getIsProbeAlone';
import { hobsSlice } from '../state/hobsSlice';
import { RecipeView } from './RecipeView';
import { useRecipeHeart } from './useRecipeHeart';

const { actions, selectors } = hobsSlice;

const skeleton = (
  <Box gap={16}>
    <SkeletonBlock height={210} borderRadius={16} />
    <SkeletonBlock height={28} width="70%" borderRadius={8} />
    <SkeletonBlock height={120} borderRadius={16} />
  </Box>
);

/** The page of one recipe. Nothing is shown or started until the requested recipe has loaded. */
export function RecipeDetail() {
  const dispatch = useAppDispatch();
  const { params } = useKuvRoute<'RecipeDetail'>();
  const macAddress = useMacAddress();
  const isProbe = useAppSelector(getIsProbeAlone);
  const requestedId = useAppSelector(selectors.getRequestedRecipeId);
  // The route's own ids come first; the id of the latest request serves callers that navigate
  // without one.
  const id = params.id ?? params.recipeId ?? requestedId;
  const stored = useAppSelector(selectors.getRecipeDetail);
  // The store holds a single detail, which may still be that of the recipe opened before.
  // Comparing the ids keeps that one from appearing under the new id.
  const recipe = stored?.idRef === id ? stored : undefined;
  const isAsked = useAppSelector(
    (state) => cookingRequestsSlice.selectors.getRequestState(state, 'recipeDetail') === 'pending',
  );
  const status = useRequestStatus('recipeDetail');
  const heart = useRecipeHeart(id);

  function load() {
    if (id) dispatch(actions.retrieveRecipeDetail({ id, macAddress: params.macAddress }));
  }
  // Most callers have dispatched the request already.
  const loadIfMissing = useEffectEvent(() => {
    // A pending request counts only if it is for this id; one for another recipe would not fill
    // this page.
    if (!recipe && !(isAsked && requestedId === id)) load();
    // A missing or non-numeric nPeople becomes NaN and, like 0, is skipped, leaving the stored
    // number of people alone.
    const people = Number(params.nPeople);
    if (id && people) dispatch(actions.storeNumberPeople({ id, people }));
  });
  // The effect event reads the latest recipe and request state without making them dependencies,
  // so a request that ends or fails doesn't start another by itself.
  useEffect(() => loadIfMissing(), [id, macAddress]);

  // The request status is shared by all recipes, so it says something about this page only when
  // the ids agree. With id 7 and requested id 5 the page shows loading, whatever became of 5. Once
  // 7 is the requested id, its own status applies, and no status at all counts as failed.
  const waiting = requestedId === id ? (status ?? 'failed') : 'loading';
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <RecipeHeader {...heart} title="RECIPE_PAGE.TITLE" removeLinearGradient hideFavourite={!recipe || isProbe} />
      <UnderHeaderContext value>
        {recipe ? (
          <RecipeView key={recipe.idRef} recipe={recipe} params={params} />
        ) : (
          <PageFrame
            status={id ? waiting : 'empty'}
            skeleton={skeleton}
            onRetry={load}
            emptyState={{
              illustrationName: 'GROCERIES',
              description: translate('RECIPE_PAGE.NONE'),
              button: { label: translate('GLOBALS.GENERAL.BACK'), onPress: NavigationService.goBack },
            }}
          />
        )}
      </UnderHeaderContext>
    </Box>
  );
}
