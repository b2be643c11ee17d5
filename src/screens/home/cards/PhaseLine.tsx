/*
 * Builds a card's text from the appliance's phase, current program, scenario and countdown. The
 * hooks read these first, the inner `rule` closes over them, and `RuleLine` runs it on the stored
 * appliance.
 */
import { useAppSelector } from '@/app/core/hooks';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { currentProgramOf } from './model/activityTime';
import { fault, says, type Activity } from './model/Activity';
import type { CardLineProps } from './model/cardLines';
import { RuleLine } from './RuleLine';
import { useApplianceActivityTime } from './useApplianceActivityTime';
import { useScenarioLine } from './useScenarioLine';

interface PhaseLineProps extends CardLineProps {
  /** For the second line, while there is no countdown. */
  detailOf?: (appliance: Appliance) => string | undefined;
}

/** An appliance's phase above its countdown: the line of all that run programs, and of types without their own. */
export function PhaseLine({ detailOf, ...card }: PhaseLineProps) {
  const phase = useAppSelector((state) => appliancesSlice.selectors.getStatusOf(state, card.macAddress));
  const scenario = useScenarioLine(card.macAddress);
  const { timer } = useApplianceActivityTime(card);

  function rule(appliance: Appliance, online: boolean): Activity {
    // Comes before the check of `online`, so such an appliance doesn't read as offline.
    if (isContentsOnly(appliance)) return says('HUBS.CARD.CONTENTS_ONLY');
    if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
    const { title = 'WASHING_CMD&CTRL.PHASE_READY.TITLE' } = getAppliancePhase(
      phase,
      currentProgramOf(appliance),
      appliance.applianceTypeName,
    );
    // A fault returns early, so it carries neither detail nor countdown.
    if (phase === 'ERROR' || phase === 'ERROR_FULL_TANK') return fault(title);
    // The scenario fills in when `detailOf` is missing or returns undefined. `says` takes no
    // timer, so it is added to the result here.
    return { ...says(title, detailOf?.(appliance) ?? scenario), timer };
  }
  return <RuleLine {...card} rule={rule} />;
}
