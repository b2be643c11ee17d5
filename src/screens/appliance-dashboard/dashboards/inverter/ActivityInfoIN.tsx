/*
 * Shows an inverter's line on its home card: a fault, online or offline.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { isConnected } from '@/appliances/model/isConnected';
import { says, fault, reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { usePresentMinute } from '@/app/core/usePresentMinute';

export function ActivityInfoIN(card: CardLineProps) {
  // Being connected depends on the time, so the rule needs the present minute.
  const minute = usePresentMinute();
  function rule(inverter: Appliance) {
    // A fault comes before the connection. A missing value counts as '00', no fault.
    if ((reported(inverter, 'errors') ?? '00') !== '00') return fault('AC.DASHBOARD.ERROR');
    return says(isConnected(inverter, minute) ? 'MY_APPLIANCES.DASHBOARD.ONLINE' : 'HUBS.SETTINGS.LEGEND_OFFLINE');
  }
  return <RuleLine {...card} rule={rule} />;
}
