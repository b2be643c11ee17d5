/*
 * Draws the top of a laundry dashboard from one set of facts and the appliance's reach. The
 * portrait comes from the live appliance, the figure, caption and progress from useCycleTimes, and
 * the title and subtitle from the header rules. The buttons and the help link get the same facts,
 * so they agree on the phase.
 */
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import type { Reach } from '../../../model/reach';
import { usePlanHours } from '../components/usePlanHours';
import { phaseTitleOf, PLAN_SUBTITLE, subtitleOf } from '../model/headerRules';
import { type DashboardFacts } from '../state/dashboardFacts';
import { CycleButtons } from './CycleButtons';
import { CycleProgress } from './CycleProgress';
import { PhaseHelp } from './PhaseHelp';
import { useCycleTimes } from './useCycleTimes';

/** The appliance's state, its remaining time, and the buttons for the current phase. */
export function ApplianceDashboardHeader({ facts, reach }: { facts: DashboardFacts; reach: Reach }) {
  const { macAddress, applianceType, phase } = facts;
  const portrait = useFromAppliance((appliance) => appliance && portraitOf(appliance, phase), macAddress);
  const isStale = useIsStale();
  const planHours = usePlanHours(macAddress);
  const { figure, caption, progress } = useCycleTimes(facts);
  // Has to stay below the hooks, as React needs them called in the same order on each render.
  if (!portrait) return null;

  // PLAN_SUBTITLE stands for the hours of the plan, which usePlanHours has already put into words;
  // another key is translated.
  const key = subtitleOf(facts);
  const subtitle = key === PLAN_SUBTITLE ? planHours.text : key && translate(key);
  // A progress of null still draws the bar, as the program runs but its share is unknown;
  // undefined leaves it out. The key on CycleButtons remounts them when the unit changes, which
  // drops a question asked for the other unit.
  return (
    <ApplianceHero
      {...portrait}
      type={applianceType}
      status={translate(phaseTitleOf(facts))}
      figure={figure}
      caption={caption}
      isStale={isStale}
    >
      {subtitle && (
        <Typography variant="body_sm_regular" textAlign="center">
          {subtitle}
        </Typography>
      )}
      {progress !== undefined && <CycleProgress facts={facts} progress={progress} />}
      <CycleButtons key={facts.unit} facts={facts} reach={reach} />
      <PhaseHelp facts={facts} />
    </ApplianceHero>
  );
}
