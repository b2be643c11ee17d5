import { MqttService } from '@/appliances/live/MqttService';
import type { RobotDirection } from './model/RobotDirection';

/** Goes straight to the robot, which doesn't answer. */
export const sendManualcommandRVC = (macAddress: string, direction: RobotDirection) =>
  MqttService.getInstance().sendCommandRVC({
    macAddress,
    command: [{ parName: 'directionControl', parValue: direction }],
  });
