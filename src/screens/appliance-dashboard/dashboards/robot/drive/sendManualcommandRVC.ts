import { MqttService } from '@/appliances/live/MqttService';
import type { RobotDirection } from './model/RobotDirection';

/** Sent directly by MQTT. The robot doesn't confirm it. */
export const sendManualcommandRVC = (macAddress: string, direction: RobotDirection) =>
  MqttService.getInstance().sendCommandRVC({
    macAddress,
    command: [{ parName: 'directionControl', parValue: direction }],
  });
