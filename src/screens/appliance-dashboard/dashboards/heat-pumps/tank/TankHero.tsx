/*
 * Feeds the shared hero from the open appliance: its phase in the store decides both the drawn
 * state and the status text, and the figure is the tempDhw parameter.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';

/** The tank with its water temperature. Heat pumps that only heat water are also drawn as a tank. */
export function TankHero() {
  const phase = useAppSelector(activeApplianceStatus);
  const isStale = useIsStale();
  // Without an appliance the selector yields nothing, and the hero is drawn as 'offline'.
  const state = useFromAppliance((tank) => tank && portraitOf(tank, phase).state);
  // The default only steps in for a phase whose title is undefined, so translate is given a key
  // either way.
  const { title = 'WASHING_CMD&CTRL.PHASE_READY.TITLE' } = getAppliancePhase(phase, undefined, 'AW');
  return (
    <ApplianceHero
      type="WT"
      state={state ?? 'offline'}
      status={translate(title)}
      figure={temperatureText(useParameter('tempDhw'))}
      caption={translate('ATW.WT.DASHBOARD.IN_THE_TANK')}
      isStale={isStale}
    />
  );
}
