import { defineSlice, request } from '@/app/core/defineSlice';
import type { MqttEvent } from '../model/MqttEvent';

export const MQTT_STATE_KEY = 'mqtt';
export const MqttActionType = { MQTT_INIT: 'mqtt/MQTT_INIT' } as const;

/** Starts the live connection, and hands on what comes over it for other parts of the app. */
export const mqttSlice = defineSlice({
  name: MQTT_STATE_KEY,
  initialState: {},
  reducers: {
    mqttInit: request<unknown>(),
    /**
     * A camera's picture or finding, a notification, a program's start or end. The features that such an event
     * belongs to answer it with an epic.
     */
    mqttEventReceived: request<MqttEvent>(),
  },
});

export const { mqttInit, mqttEventReceived } = mqttSlice.actions;
