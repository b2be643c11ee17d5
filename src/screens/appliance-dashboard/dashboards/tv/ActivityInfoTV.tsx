/*
 * Gives a television's home card its line of text, chosen by a rule that `RuleLine` applies.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { hasFault } from '@/appliances/model/applianceErrors';
import { says, fault, reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';

function televisionLine(television: Appliance, online: boolean) {
  // The order matters: a fault is shown even if the television is offline, and the reported
  // `onOffStatus` counts only while it's online.
  if (hasFault(television)) return fault();
  if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
  return says(
    String(reported(television, 'onOffStatus')) === '1' ? 'GLOBALS.APPLIANCE_STATUS.ON' : 'TV.STATUS.STAND_BY',
  );
}

export const ActivityInfoTV = (card: CardLineProps) => <RuleLine {...card} rule={televisionLine} />;
