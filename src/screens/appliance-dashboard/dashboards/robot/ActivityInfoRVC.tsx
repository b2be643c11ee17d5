import type { Appliance } from '@/appliances/model/Appliance';
import { RVCMachModes } from '@/appliances/model/phases/homePhases';
import { says, reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';

const READY = 'ROBOT_CMD&CTRL.PHASE_READY.TITLE';
const CLEANING = 'ROBOT_CMD&CTRL.PHASE_CLEANING.TITLE';

const modes: Readonly<Record<string, string | undefined>> = {
  [RVCMachModes.STANDBY]: READY,
  [RVCMachModes.CLEAN_FINISHED]: READY,
  [RVCMachModes.AUTO_CLEAN]: CLEANING,
  [RVCMachModes.SPOT_CLEAN]: CLEANING,
  [RVCMachModes.FULL_GO]: CLEANING,
  [RVCMachModes.PAUSE]: 'ROBOT_CMD&CTRL.PHASE_PAUSE.TITLE',
  [RVCMachModes.CHARGING]: 'ROBOT_CMD&CTRL.PHASE_CHARGING.TITLE',
};

function robotLine(robot: Appliance) {
  const mode = robot.connectionStatus?.category === 'DISCONNECTED' ? undefined : reported(robot, 'machMode');
  return says(modes[mode ?? ''] ?? 'ROBOT_CMD&CTRL.PHASE_NOTCONNECTED.TITLE');
}

export const ActivityInfoRVC = (card: CardLineProps) => <RuleLine {...card} rule={robotLine} />;
