export type { IClientOptions, MqttClient } from 'mqtt';
