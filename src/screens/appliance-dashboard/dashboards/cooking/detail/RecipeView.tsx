/*
 * Builds a recipe's page from one set of facts. `useRecipeProbe` works on the result of
 * `useRecipeFacts`, and both go to the overview, the steps and the foot, so these agree on the
 * portions, times and probe. The choice of the own time is held here, while a new number of
 * portions is dispatched to `hobsSlice` under the recipe's `idRef`. Only the selected tab is
 * mounted, so state inside a tab is lost when another is opened: a playing video, for example, is
 * a preview card again afterwards.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { effortOf } from '../lists/model/effortOf';
import { hobsSlice } from '../state/hobsSlice';
import type { RecipeDetailParams } from './model/routes';
import { useRecipeProbe } from './probe/useRecipeProbe';
import { RecipeIngredients } from './RecipeIngredients';
import { RecipeOwnTime } from './RecipeOwnTime';
import { RecipeStartSection } from './RecipeStartSection';
import { RecipeFoot } from './start/RecipeFoot';
import { RecipeStepsList } from './steps/RecipeStepsList';
import { useRecipeFacts } from './useRecipeFacts';

/**
 * Each id is also the end of a text key, such as `RECIPE_PAGE.TAB.STEPS`. Another tab therefore
 * needs a text and its own branch in the page below.
 */
const TABS = ['OVERVIEW', 'INGREDIENTS', 'STEPS'] as const;

/**
 * A loaded recipe. If it's cooking, the page scrolls to its steps; if it was found by ingredients, to the ingredients.
 */
export function RecipeView({ recipe, params }: { recipe: RecipeRecord; params: RecipeDetailParams }) {
  const dispatch = useAppDispatch();
  // Without the parameter a recipe counts as cooked alone. In multilevel cooking the own time
  // isn't offered.
  const isCookedAlone = !params.fromMultilevelCookingSelectionRecipes;
  // This is held above the tabs so that the choice outlasts a change of tab. It starts as false,
  // so the recipe begins with its own time until the person chooses otherwise.
  const [usesOwnTime, setUsesOwnTime] = useState(false);
  const facts = useRecipeFacts(recipe, usesOwnTime);
  const probe = useRecipeProbe(facts, isCookedAlone);
  // The initial value counts for the first render only: if cooking starts later, the selected tab
  // stays. A recipe that is cooking opens at its steps even if it was found by ingredients.
  const [tab, setTab] = useState<(typeof TABS)[number]>(
    facts.isCooking ? 'STEPS' : params.fromSaC ? 'INGREDIENTS' : 'OVERVIEW',
  );
  const { title, description, course, image } = recipe;

  return (
    <>
      <PageFrame>
        <Box gap={16}>
          <Picture source={contentPicture('recipe', image)} height={210} borderRadiusKey="kuv_sem_border_radius_lg" />
          <Box gap={4}>
            <Typography variant="body_sm_bold" color={colors.veniceBlu}>
              {[course && translate(course), effortOf(recipe)].filter(Boolean).join(' · ')}
            </Typography>
            <Typography variant="title_md" headingLevel={1}>
              {translate(title)}
            </Typography>
            {!!description && <Typography variant="body_md_regular">{translate(description)}</Typography>}
          </Box>
          <TabBar
            tabs={TABS.map((id) => ({ id, label: translate(`RECIPE_PAGE.TAB.${id}`) }))}
            selected={tab}
            onSelect={setTab}
          />
          {tab === 'OVERVIEW' && (
            <RecipeStartSection facts={facts} probe={probe}>
              {isCookedAlone && !probe.probeStatus && <RecipeOwnTime facts={facts} onChoose={setUsesOwnTime} />}
            </RecipeStartSection>
          )}
          {tab === 'INGREDIENTS' && (
            <RecipeIngredients
              recipe={recipe}
              portions={facts.portions}
              onPortions={(people) => dispatch(hobsSlice.actions.storeNumberPeople({ id: recipe.idRef, people }))}
            />
          )}
          {tab === 'STEPS' && <RecipeStepsList facts={facts} probe={probe} />}
        </Box>
      </PageFrame>
      <RecipeFoot facts={facts} probe={probe} params={params} />
    </>
  );
}
