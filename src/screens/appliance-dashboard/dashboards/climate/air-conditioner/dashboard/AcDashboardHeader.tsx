/*
 * Draws the top of the dashboard: the picture of the unit with its status, target and room
 * temperature, then the notes and cards about its energy plan. The state selects a title and a
 * phase, and the phase goes into the portrait of the appliance. Everything here depends on that
 * portrait.
 */
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { isAtWork } from '../model/acState';
import type { AcStateProps } from '../model/acStates';
import { PlanRefusedNote } from '@/scheduling/smart-energy/components/PlanRefusedNote';
import { statePresentation } from '../model/statePresentation';
import { EndTimeButton } from './EndTimeButton';
import { SmartGridCard } from './SmartGridCard';
import { UnitTemperature } from './UnitTemperature';

/** A unit's state, temperature, end time and energy plan. */
export function AcDashboardHeader({ macAddress, state }: AcStateProps) {
  const { title, phase } = statePresentation[state];
  // The appliance can be absent from the store, and then there is no portrait either.
  const portrait = useFromAppliance((appliance) => appliance && portraitOf(appliance, phase), macAddress);
  const isStale = useIsStale();
  const tempIndoor = useParameter('tempIndoor', macAddress);
  // Stands after all hooks, so their order stays the same when the appliance appears later.
  // Without a portrait the plan note and the energy card are left out too.
  if (!portrait) return null;

  // The room temperature is hidden for an offline portrait, and a stale one gets '~ ' in front.
  // Maintenance gets no end time button even if it counts as being at work.
  return (
    <>
      <ApplianceHero {...portrait} status={translate(title)} isStale={isStale}>
        <UnitTemperature macAddress={macAddress} state={state} />
        {portrait.state !== 'offline' && (
          <Typography variant="body_sm_regular" testID="room-temperature">
            {translate('AC.DASHBOARD.IN_THE_ROOM', {
              temperature: `${isStale ? '~ ' : ''}${temperatureText(tempIndoor)}`,
            })}
          </Typography>
        )}
        {isAtWork(state) && state !== 'MAINTENANCE' && <EndTimeButton />}
      </ApplianceHero>
      <PlanRefusedNote macAddress={macAddress} />
      <SmartGridCard macAddress={macAddress} state={state} />
    </>
  );
}
