import { isIH, isOV } from '@/appliances/model/ApplianceType';

interface Facts {
  applianceType: string | undefined;
  supportsTwoProbes: boolean;
  isDisconnected: boolean;
  hasProbeActivated: boolean;
  isWiredProbeConnected: boolean;
}

/** Which probe section a recipe shows, and how. A probe that is plugged in can't be switched off from here. */
export function recipeProbeSection({ applianceType, supportsTwoProbes, ...probe }: Facts) {
  const [isOven, isHob] = [isOV(applianceType), isIH(applianceType)];
  if (supportsTwoProbes && !isHob) return { isMultiple: true } as const;
  const disabledSwitch = (probe.isDisconnected && !probe.hasProbeActivated) || (probe.isWiredProbeConnected && !isHob);
  return { isMultiple: false, isOven, isHob, showTips: isOven || isHob, disabledSwitch } as const;
}
