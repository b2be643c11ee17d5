import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { RobotPhases } from '@/appliances/model/phases/homePhases';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';

/** The phase that the robot reports. A pending command doesn't change it. */
export const useRobotPhase = () =>
  useFromAppliance((robot) => (robot ? reportedPhaseOf(robot) : RobotPhases.NOT_CONNECTED));
