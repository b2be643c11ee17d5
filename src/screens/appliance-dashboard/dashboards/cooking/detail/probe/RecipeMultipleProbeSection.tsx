import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { CardAction } from '../../cards/CardAction';
import { TargetTemperature } from './TargetTemperature';
import type { RecipeProbe } from './useRecipeProbe';

/** For an oven with several probes: whether the recipe is cooked with one, and with which. */
export function RecipeMultipleProbeSection({ probe, targets }: { probe: RecipeProbe; targets?: ParameterDefinition }) {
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
