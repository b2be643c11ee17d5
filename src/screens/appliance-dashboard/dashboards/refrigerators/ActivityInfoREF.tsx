/*
 * Makes the activity line on a refrigerator's home card by giving `RuleLine` a rule that turns the
 * appliance into a text or a temperature.
 */
import { numberOf } from '@/app/core/units';
import { type Appliance, isContentsOnly } from '@/appliances/model/Appliance';
import { says, reported, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { coolingLine } from './coolingLine';

function refrigeratorLine(appliance: Appliance, online: boolean): Activity {
  // Comes before the connection check, so such an appliance gets this text online and offline.
  if (isContentsOnly(appliance)) return says('HUBS.CARD.CONTENTS_ONLY');
  if (!online) return says('MY_APPLIANCES.DASHBOARD.NO_ACTIVITY');
  // The order is the priority: the first zone that reports a number is shown. If Z1 has none and
  // UZ reports 0, the 0 is taken, as only undefined is passed over.
  const set = (['Z1', 'UZ', 'Z3', 'Z2'] as const).map((zone) => numberOf(reported(appliance, `tempSel${zone}`)));
  return coolingLine(
    appliance,
    set.find((celsius) => celsius !== undefined),
  );
}

export const ActivityInfoREF = (card: CardLineProps) => <RuleLine {...card} rule={refrigeratorLine} />;
