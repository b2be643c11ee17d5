import { Box } from '@/_shared/design-system/components/Box';
import { recipeProbeSection } from '../../../ovens/programs/model/recipeProbeSection';
import { HowToConnectProbeLink } from '../../../ovens/programs/recipe/HowToConnectProbeLink';
import { programOfRecipe } from '../../model/recipePrograms';
import type { RecipeFacts } from '../useRecipeFacts';
import { RecipeMultipleProbeSection } from './RecipeMultipleProbeSection';
import { RecipeProbeSection } from './RecipeProbeSection';
import type { RecipeProbe } from './useRecipeProbe';

/** The probe section for the type of appliance, as long as there is something to choose. */
export function RecipeProbeBlock({ facts, probe }: { facts: RecipeFacts; probe: RecipeProbe }) {
  const { recipe, appliance, applianceType, programs, isCooking } = facts;
  if (!probe.isOffered || isCooking) return null;

  const isDisconnected = appliance?.connectionStatus?.category === 'DISCONNECTED';
  const section = recipeProbeSection({ ...probe, applianceType, isDisconnected });
  const targets = programOfRecipe(recipe, programs)?.program.parameters?.tempSelEmployedProbe1;
  return (
    <Box gap={12}>
      {section.isMultiple ? (
        <RecipeMultipleProbeSection probe={probe} targets={targets} />
      ) : (
        <RecipeProbeSection probe={probe} showTips={section.showTips} disabledSwitch={section.disabledSwitch} />
      )}
      {!probe.hasProbeActivated && <HowToConnectProbeLink isHob={applianceType === 'IH'} />}
    </Box>
  );
}
