import type { Appliance } from '@/appliances/model/Appliance';
import { MachineMode } from '@/appliances/model/machineModes';
import { KettleSeries } from '@/appliances/model/series';
import { says, fault, hasError, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { useApplianceActivityTime } from '@/screens/home/cards/useApplianceActivityTime';

export function ActivityInfoKT(card: CardLineProps) {
  const { timer } = useApplianceActivityTime(card);
  function rule(kettle: Appliance, online: boolean): Activity {
    if (kettle.series !== KettleSeries.KIVRA7) return says('KT.ADDITIONAL_CONTENT');
    if (online && hasError(kettle)) return fault();
    if (reported(kettle, 'machMode') === MachineMode.EXECUTION_MODE && kettle.lastActivity?.activityStarted) {
      return { ...says('GLOBALS.APPLIANCE_STATUS.HEATING'), timer };
    }
    return says(online ? 'AC.DASHBOARD.READY' : 'MY_APPLIANCES.DASHBOARD.NO_ACTIVITY');
  }
  return <RuleLine {...card} rule={rule} />;
}
