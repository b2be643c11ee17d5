/*
 * Chooses the status line on a hob's card. The first case that applies wins: not connected,
 * cooking, still hot, ready.
 */
import { type Appliance, isContentsOnly } from '@/appliances/model/Appliance';
import { says } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { getIHcommandRunning } from './model/getIHcommandRunning';
import { isOn, ZONES, zoneStatus } from './model/zoneStatus';

function hobLine(hob: Appliance) {
  if (hob.connectionStatus?.category !== 'CONNECTED') {
    return says(isContentsOnly(hob) ? 'KT.ADDITIONAL_CONTENT' : 'AC.DASHBOARD.NOT_CONNECTED');
  }
  const parameters = hob.lastShadow?.parameters;
  if (getIHcommandRunning(parameters)) return says('IH.STATUS_HOB.COOKING');
  // One hot zone is enough. Cooking is checked before, so a hob that cooks on one zone while
  // another is hot says COOKING.
  const isHot = ZONES.some((zone) => isOn(zoneStatus(parameters, zone).hotStatus));
  return says(isHot ? 'IH.STATUS_HOB.STILL_HOT' : 'IH.STATUS_HOB.READY');
}

export const ActivityInfoIH = (card: CardLineProps) => <RuleLine {...card} rule={hobLine} />;
