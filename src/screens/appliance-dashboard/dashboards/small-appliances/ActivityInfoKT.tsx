/*
 * Tells in one line on a home card what a kettle is doing. `rule` picks an activity from the
 * reported mode, the connection and the present minute, and `RuleLine` gets it together with the
 * card's own props. The timer comes from a hook, so it's read outside of `rule` and joined to the
 * heating text only.
 */
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { Appliance } from '@/appliances/model/Appliance';
import { isUpdateRecent } from '@/appliances/model/isUpdateRecent';
import { MachineMode } from '@/appliances/model/machineModes';
import { KettleSeries } from '@/appliances/model/series';
import { says, fault, hasError, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { useApplianceActivityTime } from '@/screens/home/cards/useApplianceActivityTime';

export function ActivityInfoKT(card: CardLineProps) {
  const { timer } = useApplianceActivityTime(card);
  const now = usePresentMinute();
  function rule(kettle: Appliance, online: boolean): Activity {
    if (kettle.series !== KettleSeries.KIVRA7) return says('KT.ADDITIONAL_CONTENT');
    const isHeating = reported(kettle, 'machMode') === MachineMode.EXECUTION_MODE;
    // One that has lost its connection while heating has boiled by now.
    const wasJustStarted = !!kettle.lastActivity?.activityStarted && isUpdateRecent(kettle.lastShadow?.parameters, now);
    // Comes before the error, so a kettle that reports both is shown as heating.
    if (isHeating && (online || wasJustStarted)) return { ...says('GLOBALS.APPLIANCE_STATUS.HEATING'), timer };
    if (online && hasError(kettle)) return fault();
    return says(online ? 'AC.DASHBOARD.READY' : 'MY_APPLIANCES.DASHBOARD.NO_ACTIVITY');
  }
  return <RuleLine {...card} rule={rule} />;
}
