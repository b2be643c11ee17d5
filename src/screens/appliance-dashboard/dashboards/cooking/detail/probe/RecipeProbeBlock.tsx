import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isIH } from '@/appliances/model/ApplianceType';
import { CardAction } from '../../cards/CardAction';
import { programOfRecipe } from '../../model/recipePrograms';
import type { RecipeFacts } from '../useRecipeFacts';
import { RecipeProbeSection } from './RecipeProbeSection';
import { TargetTemperature } from './TargetTemperature';
import type { RecipeProbe } from './useRecipeProbe';

/** For an oven with several probes: whether the recipe is cooked with one, and with which. */
function RecipeMultipleProbeSection({ probe, targets }: { probe: RecipeProbe; targets?: ParameterDefinition }) {
  const { probeStatus, idSelectedProbe, targetTemperature = 0, choose } = probe;
  const openChoice = () =>
    NavigationService.navigate(Screen.ProbeActivation, {
      isProbeOn: probeStatus,
      setPressedSwitchProbe: (isOn) => choose({ isOn }),
      idSelectedProbe,
      setProgramDetailsIdSelectedProbe: (id) => choose({ id }),
      targetTemperature,
      setProbeTemp: (target) => choose({ target }),
      probeInfo: targets,
    });
  return (
    <CardFrame
      padding={16}
      gap={12}
      borderRadiusKey="kuv_sem_border_radius_lg"
      onPress={openChoice}
      testID="probe-card"
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Typography variant="body_md_bold">{translate('OV.COMMON.PROBE')}</Typography>
        <CardAction label={translate(probeStatus ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF')} />
      </Box>
      <TargetTemperature celsius={targetTemperature} />
    </CardFrame>
  );
}

/** The probe section for the type of appliance, as long as there is something to choose. */
export function RecipeProbeBlock({ facts, probe }: { facts: RecipeFacts; probe: RecipeProbe }) {
  const { recipe, appliance, applianceType, programs, isCooking } = facts;
  if (!probe.isOffered || isCooking) return null;

  const isHob = isIH(applianceType);
  const isDisconnected = appliance?.connectionStatus?.category === 'DISCONNECTED';
  // What is plugged in can't be switched off here.
  const disabledSwitch = probe.isWiredProbeConnected || (isDisconnected && !probe.hasProbeActivated);
  const targets = programOfRecipe(recipe, programs)?.program.parameters?.tempSelEmployedProbe1;
  return (
    <Box gap={12}>
      {probe.supportsTwoProbes && !isHob ? (
        <RecipeMultipleProbeSection probe={probe} targets={targets} />
      ) : (
        <RecipeProbeSection probe={probe} disabledSwitch={disabledSwitch} />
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
