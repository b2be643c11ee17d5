import type { Appliance } from '@/appliances/model/Appliance';
import { isUpdateRecent } from '@/appliances/model/isUpdateRecent';
import { says, fault, reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { usePresentMinute } from '@/app/core/usePresentMinute';

/** An inverter has no connection status. It counts as online while it reports values. */
export function ActivityInfoIN(card: CardLineProps) {
  const minute = usePresentMinute();
  function rule(inverter: Appliance) {
    if ((reported(inverter, 'errors') ?? '00') !== '00') return fault('AC.DASHBOARD.ERROR');
    const isRecent = isUpdateRecent(inverter.lastShadow?.parameters, minute);
    return says(isRecent ? 'MY_APPLIANCES.DASHBOARD.ONLINE' : 'HUBS.SETTINGS.LEGEND_OFFLINE');
  }
  return <RuleLine {...card} rule={rule} />;
}
