/*
 * Shows the phase that a robot reports as one line on its card, by handing `RuleLine` a rule that
 * turns the phase into a text key.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';
import type { Phase } from '@/appliances/model/phases/Phase';
import { says } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';

/**
 * A phase without an entry gets the text for NOTCONNECTED. The values are parts of text keys and
 * can differ from the phase: BACK_TO_DOCK leads to `PHASE_BACK_DOCK`.
 */
const names: { readonly [Name in Phase]?: string } = {
  STANDBY: 'READY',
  CLEANING: 'CLEANING',
  PAUSE: 'PAUSE',
  CHARGING: 'CHARGING',
  BACK_TO_DOCK: 'BACK_DOCK',
};

function robotLine(robot: Appliance) {
  const phase = reportedPhaseOf(robot);
  return says(`ROBOT_CMD&CTRL.PHASE_${names[phase] ?? 'NOTCONNECTED'}.TITLE`);
}

export const ActivityInfoRVC = (card: CardLineProps) => <RuleLine {...card} rule={robotLine} />;
