import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import { RobotPhases } from '@/appliances/model/phases/homePhases';

/** The phase that the robot reports. A pending command doesn't change it. */
export const useRobotPhase = () =>
  useFromAppliance((robot) =>
    robot ? getApplianceStatus(undefined, robot.lastShadow?.parameters ?? {}, robot) : RobotPhases.NOT_CONNECTED,
  );
