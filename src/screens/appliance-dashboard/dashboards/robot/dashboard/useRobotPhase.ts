import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import { RobotPhases } from '@/appliances/model/phases/homePhases';

/** What the robot itself reports: a command that is under way changes nothing yet. */
export const useRobotPhase = () =>
  useFromAppliance((robot) =>
    robot ? getApplianceStatus(undefined, robot.lastShadow?.parameters ?? {}, robot) : RobotPhases.NOT_CONNECTED,
  );
