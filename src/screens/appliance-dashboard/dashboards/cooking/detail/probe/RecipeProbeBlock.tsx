/*
 * Decides whether a recipe's page shows anything about the probe, and in which form. An appliance
 * for two probes that isn't a hob gets the card that leads to a choice, and others get a plain
 * switch. A link to the instructions for connecting follows as long as no probe is activated.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { isIH } from '@/appliances/model/ApplianceType';
import { programOfRecipe } from '../../model/recipePrograms';
import type { RecipeFacts } from '../useRecipeFacts';
import { RecipeMultipleProbeSection } from './RecipeMultipleProbeSection';
import { RecipeProbeSection } from './RecipeProbeSection';
import type { RecipeProbe } from './useRecipeProbe';

/** The probe section for the type of appliance, as long as there is something to choose. */
export function RecipeProbeBlock({ facts, probe }: { facts: RecipeFacts; probe: RecipeProbe }) {
  const { recipe, appliance, applianceType, programs, isCooking } = facts;
  // This also hides the link, so nothing is left of the block while the appliance cooks.
  if (!probe.isOffered || isCooking) return null;

  const isHob = isIH(applianceType);
  // An unknown connection counts as connected. Being offline locks the switch only while no probe
  // is activated; one that is already activated can still be switched.
  const isDisconnected = appliance?.connectionStatus?.category === 'DISCONNECTED';
  // What is plugged in can't be switched off here.
  const disabledSwitch = probe.isWiredProbeConnected || (isDisconnected && !probe.hasProbeActivated);
  // Undefined if the recipe has no program or the program has no such parameter. Only the choice
  // among several probes uses it.
  const targets = programOfRecipe(recipe, programs)?.program.parameters?.tempSelEmployedProbe1;
  return (
    <Box gap={12}>
      {probe.supportsTwoProbes && !isHob ? (
        <RecipeMultipleProbeSection probe={probe} targets={targets} />
      ) : (
        <RecipeProbeSection probe={probe} showTips disabledSwitch={disabledSwitch} />
      )}
      {!probe.hasProbeActivated && (
        <LinkButton
          label={translate('OV.PROBE_PAIRING.HOW_TO_CONNECT')}
          onPress={() => NavigationService.navigate(isHob ? 'HobPairingProbe' : 'HowConnectProbe')}
        />
      )}
    </Box>
  );
}
