import { MqttService } from '@/appliances/live/MqttService';

/** For log entries that the maker's support may need. */
export const mqttLogger = (message: string, payload?: unknown) =>
  MqttService.getInstance().mqttLogger(message, payload);
