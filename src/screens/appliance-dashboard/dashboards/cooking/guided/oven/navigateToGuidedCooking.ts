/*
 * Chooses the first page of guided cooking in an oven and goes there. `openGuidedCooking` waits
 * for the active oven's programs, reads its facts from the store and hands them to
 * `navigateToGuidedCooking`, which picks one of three routes: the selection of a probe, the
 * question whether to use one, or the cooking technique at once.
 */
import { awaitOpening } from '@/app/core/awaitOpening';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes, MixpanelWowFeatures } from '@/app/frame/analytics/model/vocabulary';
import { isContentsOnly, type ShadowParameters } from '@/appliances/model/Appliance';
import { PATIENCE_FOR_PAGE_MS, whenProgramsHaveCome } from '@/appliances/start/whenProgramsHaveCome';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getIsBrumafell, getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getProbeInfoList, type ProbeInfo } from '../../../ovens/model/getProbeInfoList';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import type { ProbeValue } from '../model/routes';

const wowFeature = MixpanelWowFeatures.GUIDED_COOKING;

/**
 * The two probe pages go on through this as well, so `probe` can be a boolean or the identifier of
 * a probe.
 */
export const navigateToCookingTechnique = (probe: ProbeValue | undefined) =>
  NavigationService.navigate(Screen.CookingTechnique, { probe, wowFeature });

const navigateToProbeForm = (probe: ProbeValue | undefined, probeStatusList: readonly ProbeInfo[]) =>
  NavigationService.navigate('ProbeForm', { probe, probeStatusList, wowFeature });

/**
 * `isWithoutProbe` is taken as given here, so a caller has to keep it in line with the two
 * `supports` flags.
 */
interface Oven {
  probe?: ProbeValue;
  lastShadowParameters?: ShadowParameters;
  isBrumafell: boolean;
  supportsTwoProbes: boolean;
  supportsOnlyOneProbe: boolean;
  isWithoutProbe: boolean;
}

export function navigateToGuidedCooking(oven: Oven) {
  const { probe, isBrumafell } = oven;
  const probes = getProbeInfoList(oven.lastShadowParameters);
  const hasItsOnlyProbe = oven.supportsOnlyOneProbe && probes.length > 0;
  mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.ACCESS_WOW_FEATURE, wowFeature });

  // The order matters only for the last branch, which takes whatever is left. For example, with
  // `isBrumafell` and `isWithoutProbe` both true, neither condition holds and the probe form
  // opens.
  if (isBrumafell && probe && oven.supportsTwoProbes && !hasItsOnlyProbe)
    NavigationService.navigate(Screen.GuidedCookingProbeSelection, { probe });
  else if (!isBrumafell && oven.isWithoutProbe) navigateToCookingTechnique(probe);
  else navigateToProbeForm(probe, probes);
}

/** For the active oven. A detected probe is selected by default. */
export async function openGuidedCooking() {
  // Obtained before the wait and asked after it: if the answer is then no, nothing is navigated.
  const isAwaited = awaitOpening(Screen.GuidedCookingProbeSelection);
  const { getState } = getStore();
  // Only its programs tell whether it takes a probe.
  const oven = appliancesSlice.selectors.getActiveAppliance(getState());
  // Without an active appliance, or with one that has only contents, nothing is awaited and the
  // navigation is requested in the same turn as the call.
  if (oven && !isContentsOnly(oven)) await whenProgramsHaveCome(oven.macAddress, { patienceMs: PATIENCE_FOR_PAGE_MS });
  if (!isAwaited()) return;

  // The state is read anew after the wait, because the one from before it can't contain programs
  // that have come since.
  const state = getState();
  const lastShadowParameters = getActiveApplianceLastShadowParameters(state);
  const supportsOnlyOneProbe = getSupportsOnlyOneProbe(state);
  const supportsTwoProbes = getSupportsTwoProbes(state);
  const isWithoutProbe = !supportsOnlyOneProbe && !supportsTwoProbes;
  // Any obstacle other than `NO_PROBE` still counts as a probe at hand, so the person gets to the
  // probe pages, where the obstacle is dealt with.
  navigateToGuidedCooking({
    probe: !isWithoutProbe && getProbeAtHand(state).probeObstacle !== NO_PROBE,
    lastShadowParameters,
    isBrumafell: getIsBrumafell(state),
    supportsOnlyOneProbe,
    supportsTwoProbes,
    isWithoutProbe,
  });
}
