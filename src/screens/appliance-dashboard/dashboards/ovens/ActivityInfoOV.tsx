/*
 * Draws the activity line of an oven's card by merging the card info for the appliance's current
 * status with the timer from the activity-time hook.
 */
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { useApplianceActivityTime } from '@/screens/home/cards/useApplianceActivityTime';
import { getOvenCardBottomInfo } from './model/getOvenCardBottomInfo';

export function ActivityInfoOV(card: CardLineProps) {
  const phase = useAppSelector((state) => appliancesSlice.selectors.getStatusOf(state, card.macAddress));
  const { timer } = useApplianceActivityTime(card);
  // The timer is spread last, so it replaces one that the bottom info might hold.
  return <RuleLine {...card} rule={(oven) => ({ ...getOvenCardBottomInfo(oven, phase), timer })} />;
}
