import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { DRAINED_PROBE, NO_PROBE } from '../../model/probeAtHand';
import { definitionOf, offerFor, openingValue } from '../../options/model/cookingSettings';
import { nearestIn } from '@/appliances/model/offers';
import { getProbeAtHand } from '../../state/getProbeAtHand';
import { cooksWithProbe, takesProbe } from '../model/cookingDraft';
import type { CookingDraft } from './useCookingDraft';

/**
 * The row for the probe, if the program supports one, and what a press on it opens. Without `onPress` that's the
 * drawer.
 */
export function useProbeRow({ draft, opened, bounds, withProbe, chooseProbe }: CookingDraft) {
  const supportsOne = useAppSelector(getSupportsOnlyOneProbe);
  const supportsTwo = useAppSelector(getSupportsTwoProbes);
  const { idEmployedProbe1: idEarlier } = opened.command.parameters;
  const idProbe = useAppSelector((state) => getProbeAtHand(state, idEarlier).idProbe ?? getProbeAtHand(state).idProbe);
  const obstacle = useAppSelector(
    (state) => getProbeAtHand(state, draft.command.parameters.idEmployedProbe1).probeObstacle,
  );
  const isDrained = obstacle === DRAINED_PROBE;
  const openedWithProbe = cooksWithProbe(opened);

  function openActivation() {
    const { parameters } = draft.command;
    const targets = offerFor('PROBE', bounds);
    const choice = {
      isOn: withProbe,
      target: openingValue('PROBE', parameters, bounds) ?? 0,
      id: parameters.idEmployedProbe1,
    };
    // The page reports each selection separately, but the command needs them together.
    const take = (changes: Partial<typeof choice>) => {
      const { isOn, target, id } = Object.assign(choice, changes);
      chooseProbe({ target: isOn ? (nearestIn(targets, target) ?? 0) : 0, idProbe: id });
    };
    NavigationService.navigate(Screen.ProbeActivation, {
      isProbeOn: withProbe,
      setPressedSwitchProbe: (isOn) => take({ isOn }),
      idSelectedProbe: choice.id,
      setProgramDetailsIdSelectedProbe: (id) => take({ id }),
      targetTemperature: choice.target,
      setProbeTemp: (target) => take({ target }),
      probeInfo: bounds.probeInfoProgramRules ?? definitionOf('PROBE', bounds),
    });
  }

  const openHelp = () => NavigationService.navigate(Screen.ProbeTroubleshooting);
  // A probe that was disconnected meanwhile can still be switched off.
  const onPress = supportsTwo ? openActivation : obstacle === NO_PROBE && !withProbe ? openHelp : undefined;
  return {
    isOffered: (supportsOne || supportsTwo || openedWithProbe) && takesProbe(bounds),
    isMissing: withProbe && obstacle === NO_PROBE,
    isDrained,
    /** With two probes, the page on which one is selected has already asked, unless it was an earlier choice. */
    asksBeforeStart: withProbe && (supportsOne || openedWithProbe || isDrained),
    idProbe,
    row: onPress && { onPress },
  };
}
