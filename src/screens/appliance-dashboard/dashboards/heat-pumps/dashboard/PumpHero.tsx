/*
 * Gathers the status, the reported parameters and the holiday of a heat pump into the hero of its
 * dashboard. While the pump is off, the hero shows no figure and gets a power button as its child.
 * That button writes the onOffStatus setting, whose waiting state in turn drives the button's
 * animation.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useReach } from '../../../components/useReach';
import { getModeState } from '../model/heatPumpModes';
import { PowerOnButton } from './PowerOnButton';
import { useHolidayText } from './useHolidayText';

/** The running heat pump, or a button that switches it on. */
export function PumpHero({ macAddress }: { macAddress: string }) {
  const phase = useAppSelector((state) => appliancesSlice.selectors.getStatusOf(state, macAddress));
  const portrait = useFromAppliance((pump) => pump && portraitOf(pump, phase), macAddress);
  const machMode = useParameter('machMode', macAddress);
  const room = useParameter('tempZ1', macAddress);
  // This takes no address and reads the active heat pump, so macAddress should be that of the
  // active one.
  const holiday = useHolidayText();
  const isStale = useReach(macAddress) === 'STALE';
  const power = useSetting('onOffStatus', macAddress);
  // Whatever isn't '1' counts as off, also a value that hasn't been reported yet.
  const isOff = useParameter('onOffStatus', macAddress) !== '1';
  if (!portrait) return null;

  // Being off takes precedence over a holiday, and a holiday over the mode.
  return (
    <ApplianceHero
      {...portrait}
      status={isOff ? translate('ATW.DASHBOARD.OFF_TITLE') : (holiday ?? translate(getModeState(machMode)))}
      figure={isOff || !room ? undefined : temperatureText(room)}
      caption={translate('APPLIANCE_DASHBOARD.READING.ROOM')}
      isStale={isStale}
    >
      {isOff && <PowerOnButton turnOnAppliance={() => power.choose(1)} turnOnPulseLoader={power.state === 'waiting'} />}
    </ApplianceHero>
  );
}
