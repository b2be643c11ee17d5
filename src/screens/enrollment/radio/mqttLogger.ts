import { MqttService } from '@/appliances/live/MqttService';

/** For lines that the maker's support may need too. */
export const mqttLogger = (message: string, payload?: unknown) =>
  MqttService.getInstance().mqttLogger(message, payload);
