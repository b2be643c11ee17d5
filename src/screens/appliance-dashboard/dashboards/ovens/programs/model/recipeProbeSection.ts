import { isIH, isOV } from '@/appliances/model/ApplianceType';

interface Facts {
  applianceType: string | undefined;
  supportsTwoProbes: boolean;
  isDisconnected: boolean;
  hasProbeActivated: boolean;
  isWiredProbeConnected: boolean;
}

/** The type and state of the probe section for a recipe. A connected wired probe can't be switched off here. */
export function recipeProbeSection({ applianceType, supportsTwoProbes, ...probe }: Facts) {
  const [isOven, isHob] = [isOV(applianceType), isIH(applianceType)];
  if (supportsTwoProbes && !isHob) return { isMultiple: true } as const;
  const disabledSwitch = (probe.isDisconnected && !probe.hasProbeActivated) || (probe.isWiredProbeConnected && !isHob);
  return { isMultiple: false, isOven, isHob, showTips: isOven || isHob, disabledSwitch } as const;
}
