/*
 * Shows in a card whether a probe is used, which one and up to what temperature, and opens the
 * screen where these are chosen. The card changes nothing itself: it passes the present choices to
 * that screen along with callbacks, which write into the wish kept by useRecipeProbe. The new
 * values then come back through the probe prop.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { NavigationService } from '@/app/core/NavigationService';
import { useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { probeRowOf } from '../../../ovens/probe/selection/probeRowOf';
import { getProbeStatusList } from '../../../ovens/state/ovenFacts';
import { CardAction } from '../../cards/CardAction';
import { TargetTemperature } from './TargetTemperature';
import type { RecipeProbe } from './useRecipeProbe';

/** For an oven with several probes: whether the recipe is cooked with one, and with which. */
export function RecipeMultipleProbeSection({ probe, targets }: { probe: RecipeProbe; targets?: ParameterDefinition }) {
  const { probeStatus, idSelectedProbe, targetTemperature = 0, choose } = probe;
  const rows = useAppSelector(getProbeStatusList).map(probeRowOf);
  // One alone has no number.
  const chosen = rows.length > 1 ? rows.find(({ id }) => id === idSelectedProbe)?.label : undefined;
  // The values are those at the moment of the press. Each callback changes one field, and choose
  // merges it into the earlier wish, so picking another probe keeps the chosen temperature.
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
  // A probe that is off reads as off even if one is selected. If it's on, its label is shown, or
  // just “on” when there is a single probe or none matches the selected id.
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
        <CardAction
          label={probeStatus ? (chosen ?? translate('GLOBALS.GENERAL.ON')) : translate('GLOBALS.GENERAL.OFF')}
        />
      </Box>
      <TargetTemperature celsius={targetTemperature} />
    </CardFrame>
  );
}
