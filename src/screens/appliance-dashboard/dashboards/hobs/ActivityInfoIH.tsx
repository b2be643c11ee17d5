import { type Appliance, isContentsOnly } from '@/appliances/model/Appliance';
import { says } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { getIHcommandRunning } from './model/getIHcommandRunning';

function hobLine(hob: Appliance) {
  if (hob.connectionStatus?.category !== 'CONNECTED') {
    return says(isContentsOnly(hob) ? 'KT.ADDITIONAL_CONTENT' : 'AC.DASHBOARD.NOT_CONNECTED');
  }
  return says(getIHcommandRunning(hob.lastShadow?.parameters) ? 'IH.STATUS_HOB.COOKING' : 'IH.STATUS_HOB.READY');
}

export const ActivityInfoIH = (card: CardLineProps) => <RuleLine {...card} rule={hobLine} />;
