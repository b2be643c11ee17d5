/*
 * Fills the switch card with what the probe means for this recipe: a tip and the target
 * temperature. Switching writes isOn into the wish of useRecipeProbe, from which probeStatus is
 * worked out anew.
 */
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { ProbeActivationToggleCard } from './ProbeActivationToggleCard';
import { TargetTemperature } from './TargetTemperature';
import type { RecipeProbe } from './useRecipeProbe';

interface RecipeProbeSectionProps {
  probe: RecipeProbe;
  showTips: boolean;
  disabledSwitch: boolean;
}

/**
 * Shortens the keys: text('TIP') looks up RECIPE_PAGE.PROBE.TIP.
 */
const text = (name: string) => translate(`RECIPE_PAGE.PROBE.${name}`);

/** For an appliance with one probe: whether the recipe is cooked with it. */
export function RecipeProbeSection({ probe, showTips, disabledSwitch }: RecipeProbeSectionProps) {
  const { probeStatus, isWiredProbeConnected, isProbeWireless } = probe;
  const { toastMessageV2 } = useNotification();
  // Shown only while the probe is on; otherwise the tip is BY_TIME. A press on the locked switch
  // names the plug first and being offline second, as RecipeProbeBlock locks it for these two
  // reasons.
  const howToInsert = isProbeWireless ? 'TIP_WIRELESS' : 'TIP';
  return (
    <ProbeActivationToggleCard
      isToggleActivated={probeStatus}
      setIsToggleActivated={(isOn) => probe.choose({ isOn })}
      disabled={disabledSwitch}
      disabledOnPress={() => toastMessageV2('', { text: text(isWiredProbeConnected ? 'PLUGGED_IN' : 'OFFLINE') })}
    >
      {showTips && <Typography variant="body_sm_regular">{text(probeStatus ? howToInsert : 'BY_TIME')}</Typography>}
      <TargetTemperature celsius={probe.targetTemperature} />
    </ProbeActivationToggleCard>
  );
}
