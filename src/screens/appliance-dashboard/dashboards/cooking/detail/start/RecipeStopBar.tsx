/*
 * Shows that the recipe is cooking and what can be done about it from here. The active appliance's
 * phase picks the headline and is also handed to the cooking controls. A hob gets the recipe's
 * zones and a text in place of those controls.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { CookingControls } from '../../../ovens/dashboard/CookingControls';
import { getRecipeCode } from '../../state/recipeInProgress';
import type { RecipeFacts } from '../useRecipeFacts';

/**
 * Drawn for hobs alone, so the module is imported dynamically and not together with this bar.
 */
const RecipeZones = lazyPart('RecipeZones', async () => (await import('../../../hobs/recipe/RecipeZones')).RecipeZones);

/**
 * A phase without an entry, or no phase at all, falls back to RECIPE_PAGE.COOKS. An entry is
 * needed just where that headline would mislead.
 */
const titles: Partial<Record<Phase, string>> = {
  SCHEDULED: 'RECIPE_PAGE.WAITS',
  NOT_CONNECTED: 'APPLIANCE_DASHBOARD.OFFLINE_TITLE',
};

/** Replaces the start button while the recipe is cooking. */
export function RecipeStopBar({ facts: { applianceType, recipe, steps } }: { facts: RecipeFacts }) {
  const isHob = applianceType === 'IH';
  const phase = useAppSelector(activeApplianceStatus);
  const prCode = useAppSelector((state) => getRecipeCode(state, recipe));
  return (
    <Box gap={8} testID="recipe-cooks">
      <Typography variant="body_md_bold" textAlign="center">
        {translate((phase && titles[phase]) ?? 'RECIPE_PAGE.COOKS')}
      </Typography>
      {isHob && <RecipeZones prCode={prCode} steps={steps} />}
      {isHob ? (
        <Typography variant="body_sm_regular" textAlign="center">
          {translate('IH.TOAST_PROGRAMS.STOP_AT_HOB')}
        </Typography>
      ) : (
        <CookingControls phase={phase} />
      )}
    </Box>
  );
}
