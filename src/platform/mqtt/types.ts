export type { MqttClient } from 'mqtt';
