/*
 * Tells in one line on a home card what a toaster is doing, by a rule that `RuleLine` gets. Any
 * series but KIVRA7 has a fixed text, whether it's online or not.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';
import { ToasterSeries } from '@/appliances/model/series';
import { says, fault } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { toasterStatus } from '../ovens/model/toasterStatus';

function toasterLine(toaster: Appliance, online: boolean) {
  if (toaster.series !== ToasterSeries.KIVRA7) return says('TO.ADDITIONAL_CONTENT');
  // Checked before the phase, so an error from before the connection was lost isn't shown.
  if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
  const phase = reportedPhaseOf(toaster);
  return phase === 'ERROR' ? fault() : says(toasterStatus(toaster, phase));
}

export const ActivityInfoTO = (card: CardLineProps) => <RuleLine {...card} rule={toasterLine} />;
